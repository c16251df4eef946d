/*
 * Lets a guest switch between pickup and delivery, with the mode itself kept in the order context
 * and not here. While the context loads, or while the selected mode has no option and an effect is
 * moving to the other one, a skeleton is drawn. The tabs appear only if both modes can be shown. A
 * click on a tab goes through select, which either changes the mode at once or opens a prompt
 * whose accept button does the same change.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useState } from "react";
import { hasOrderItems } from "ulk-domain/order/contents";
import { canCollectInstead } from "ulk-domain/order/context";
import { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { LoadingState } from "ulk-domain/stores";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { TabDisplayType } from "../../../basics/tabs/TabItem.ts";
import { Tabs } from "../../../basics/tabs/Tabs.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";
import { useStandardOrderContext } from "../../context/StandardOrderContextValue.ts";
import type { StandardOrderItemDeliveries } from "../../context/StandardOrderContextValue.ts";
import { deliveryModeTexts } from "../deliveryModeTexts.ts";
import { ChangeDeliveryModePrompt } from "./ChangeDeliveryModePrompt.tsx";
import { OrderItemDeliveryModePickerSkeleton } from "./OrderItemDeliveryModePickerSkeleton.tsx";
import "./OrderItemDeliveryModePicker.css";

const defaults = { displayText: deliveryModeTexts, events: {} };

const { fn, object, optional } = validators;

const schema = object({
  displayText: textsSchema(deliveryModeTexts),
  events: object({
    /** Return false to prevent the change. */
    onDeliveryModeClicked: optional(fn<(mode: ItemDeliveryMode) => boolean | void>()),
    onDeliveryModeChanged: optional(fn<(mode: ItemDeliveryMode) => void>()),
  }),
});

const { Pickup, Delivery } = ItemDeliveryMode;
/**
 * Used by the automatic switch and by the prompt, which both know only the current mode.
 */
const otherMode = { [Pickup]: Delivery, [Delivery]: Pickup };

const css = cssBlock("wx-order-item-delivery-mode-picker");

/** A menu that can't be ordered from is left, unless the app shows it anyway. */
const isModeMissing = (deliveries: StandardOrderItemDeliveries) =>
  deliveries.mode === Pickup
    ? !deliveries.pickupOption
    : !deliveries.deliveryOption && !deliveries.enableDeliveryModePreview;

/** Chooses between the menu to collect and the menu that is brought to the guest. */
export const OrderItemDeliveryModePicker = observer((props: CheckedBy<typeof schema>) => {
  const { displayText, events } = props;
  const context = useStandardOrderContext();
  const [isPromptOpen, setIsPromptOpen] = useState(false);

  const isLoaded = context.type && context.loadingState === LoadingState.Success;
  const deliveries = context.itemDeliveries;
  // Without this check an order with neither option would count as one that must switch. No switch
  // could help it, so the skeleton would stay for good; now it ends at the last early return and
  // draws nothing.
  const hasAnyOption = Boolean(deliveries?.pickupOption ?? deliveries?.deliveryOption);
  const mustSwitch = Boolean(isLoaded && hasAnyOption && deliveries && isModeMissing(deliveries));
  // An effect event sees the latest deliveries without being a dependency, so the effect runs when
  // mustSwitch changes and not whenever the context does. This switch asks no guest and calls none
  // of the app's events.
  const switchMode = useEffectEvent(() => deliveries?.setMode(otherMode[deliveries.mode]));
  useEffect(() => {
    if (mustSwitch) switchMode();
  }, [mustSwitch]);

  // The early returns must stay below the hooks, which React needs in the same order on each
  // render.
  if (!deliveries || context.loadingState === LoadingState.Failure) return null;
  // Also covers the render before the effect has switched, so the tabs don't flash up with a menu
  // that is about to be left.
  if (!isLoaded || mustSwitch) return <OrderItemDeliveryModePickerSkeleton />;
  const { mode, setMode, pickupOption, deliveryOption, enableDeliveryModePreview } = deliveries;
  // With one option there is nothing to choose. The preview counts as a delivery option here, as
  // it does in isModeMissing.
  if (!pickupOption || !(deliveryOption ?? enableDeliveryModePreview)) return null;

  const change = () => {
    setIsPromptOpen(false);
    const newMode = otherMode[mode];
    // Only a literal false stops the change. A handler that returns nothing lets it go on. The
    // prompt is closed by then, so a refusal doesn't leave it open.
    if (events.onDeliveryModeClicked?.(newMode) === false) return;
    setMode(newMode);
    events.onDeliveryModeChanged?.(newMode);
  };
  const select = (newMode: ItemDeliveryMode) => {
    if (newMode === mode) return;
    // Going from delivery to pickup needs no question if the food can be collected instead. The
    // way from pickup to delivery is asked about whenever the order has items.
    const isCartKept = newMode === Pickup && canCollectInstead(deliveryOption);
    if (hasOrderItems() && !isCartKept) setIsPromptOpen(true);
    else change();
  };
  return (
    <div className={css.block()}>
      <div className={css.element("wrapper")}>
        <Heading level="h2" className={css.element("heading")}>
          {displayText.heading}
        </Heading>
        <Tabs
          ariaLabel={displayText.heading}
          displayType={TabDisplayType.Tertiary}
          tabs={[
            { key: Pickup, title: displayText.pickupTabLabel },
            { key: Delivery, title: displayText.deliveryTabLabel },
          ]}
          selectedTab={mode}
          onTabSelected={(key) => select(key as ItemDeliveryMode)}
        />
      </div>
      <ChangeDeliveryModePrompt
        displayText={displayText}
        showWarning={isPromptOpen}
        onAccept={change}
        onCancel={() => setIsPromptOpen(false)}
      />
    </div>
  );
});
OrderItemDeliveryModePicker.displayName = "OrderItemDeliveryModePicker";

export const WexelOrderItemDeliveryModePickerComponent = publicComponent(
  OrderItemDeliveryModePicker,
  defaults,
  schema,
);
