/*
 * Shows the menu of a cinema and lets a parent save the guest's choice through a ref. The place is
 * worked out from the props or the order; with it, the inner menu component first looks for a
 * reason against delivery, then waits for the order context, and only then loads and draws the
 * item pages. Saving lives in useProceed, whose prompt is drawn beside the menu. Food added while
 * an order exists is given its delivery straight away through a wrapped event handler.
 */
import { observer } from "mobx-react-lite";
import { useImperativeHandle, useMemo } from "react";
import { getFirstOrderShowtime } from "ulk-domain/order/contents";
import { getSiteMenu, loadSiteMenu } from "ulk-domain/order/items";
import { hasOrder } from "ulk-domain/order/lifecycle";
import type { OrderPlace } from "ulk-domain/order/lifecycle";
import type { Item } from "ulk-domain/sales-api/contract";
import { LoadingState } from "ulk-domain/stores";
import { getFailedMessage } from "../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { useConfig } from "../../frame/useUlkContext.ts";
import { useStandardOrderContext } from "../context/StandardOrderContextValue.ts";
import { applyItemDelivery } from "../deliveries/applyItemDelivery.ts";
import { ItemPicker } from "../items/picker/ItemPicker.tsx";
import { ItemPickerSkeleton } from "../items/picker/ItemPickerSkeleton.tsx";
import { siteItemPickerDefaults, siteItemPickerSchema } from "./SiteItemPicker.defaults.ts";
import type { SiteItemPickerProps } from "./SiteItemPicker.defaults.ts";
import { findDeliveryMessage, SiteItemPickerMessage } from "./SiteItemPickerMessage.tsx";
import { useOrderPlace } from "./useOrderPlace.ts";
import { useProceed } from "./useProceed.ts";

/** With an order, added food gets its delivery at once; without one, as the guest proceeds. */
const usePickerEvents = (events: SiteItemPickerProps["events"]) => {
  const context = useStandardOrderContext();
  // Keeps the same object between renders as long as the events and the context stay the same.
  return useMemo(
    () => ({
      ...events,
      // Comes after the spread so that it replaces the host's handler, which it still calls,
      // before the delivery is applied.
      onItemAddedToCart: (item: Item) => {
        events.onItemAddedToCart?.(item);
        // Asked at the moment of adding, so an order created after the last render counts too.
        if (hasOrder()) applyItemDelivery(context);
      },
    }),
    [events, context],
  );
};

interface SiteMenuProps extends Omit<
  SiteItemPickerProps,
  "siteId" | "siteOrderLocationId" | "ref"
> {
  place: OrderPlace;
}

/** The menu, or why nothing can be brought to the guest. */
const SiteMenu = observer(({ place, ...settings }: SiteMenuProps) => {
  const { enableSkeletonLoadingIndicators } = useConfig();
  const context = useStandardOrderContext();
  const events = usePickerEvents(settings.events);

  // Comes before the loading steps, so no menu is requested while a message is shown in its place.
  const messageKey = findDeliveryMessage(context);
  if (messageKey)
    return <SiteItemPickerMessage {...settings} messageKey={messageKey} context={context} />;

  const skeleton = <ItemPickerSkeleton mode={settings.config.mode} />;
  // Without a context there is nothing to wait for, and the menu loads for the given place. With
  // one, loading waits until the context has settled.
  if (context.type && context.loadingState === LoadingState.Loading)
    return enableSkeletonLoadingIndicators ? skeleton : null;
  // The first showtime of the order is among the arguments for loading, while the stored menu is
  // looked up by place alone.
  return (
    <Loaded
      load={loadSiteMenu}
      args={[place, getFirstOrderShowtime()?.showtimeId]}
      data={getSiteMenu(place)}
      skeleton={skeleton}
      failed={getFailedMessage(settings, "wx-item-picker-message")}
    >
      {({ pages }) => <ItemPicker {...settings} events={events} itemProfilePages={pages} />}
    </Loaded>
  );
});
SiteMenu.displayName = "SiteMenu";

/** The menu of a cinema, or of the order's. Its handle saves what the guest has chosen. */
export const SiteItemPicker = observer((props: SiteItemPickerProps) => {
  // Takes out what the menu component doesn't accept; useProceed still gets the full props.
  const { siteId, siteOrderLocationId, ref, ...settings } = props;
  const place = useOrderPlace({ siteId, siteOrderLocationId });
  const { deliveryPrompt, handleProceed } = useProceed(props, place);
  // Without a dependency list the handle is renewed after each render, so a parent calls the
  // handleProceed that belongs to the latest props and place. It is set even when there is no
  // place and nothing is drawn.
  useImperativeHandle(ref, () => ({ handleProceed }));
  if (!place) return null;
  return (
    <>
      <SiteMenu {...settings} place={place} />
      {deliveryPrompt}
    </>
  );
});
SiteItemPicker.displayName = "SiteItemPicker";

export const WexelSiteItemPickerComponent = publicComponent(
  SiteItemPicker,
  siteItemPickerDefaults,
  siteItemPickerSchema,
);
