/*
 * Puts the components of a page inside the shared order context, set up for one of three kinds of
 * order: a booking for a showtime, food added to a completed order, or food from a cinema alone.
 * The props are reduced to one anchor that names the kind and its ids, and the chain's food
 * settings become the delivery choices passed along as config. Without an anchor the page gets an
 * empty block, and its children are not rendered.
 */
import {
  useFoodAndBeverageConfiguration,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import type { ReactNode } from "react";
import { ItemDeliveryMode, pickupDeliveryMethods } from "ulk-domain/order/deliveries";
import { ItemDeliveryMethod } from "ulk-domain/sales-api/contract";
import { cssBlock, useDisplayText } from "ulk-ui/frame";
import { StandardOrderContextType, WexelStandardOrderContextComponent } from "ulk-ui/order/context";
import { useNavigateHome } from "../../navigation/destinations.ts";
import "./MobileStandardOrderContext.css";

interface MobileStandardOrderContextProps {
  /** Of a booking. */
  showtimeId?: string;
  /** The guest still chooses on this page whether to buy or to reserve. */
  isChoosingBookingMode?: boolean;
  /** Of an order for food alone. */
  siteId?: string;
  /** The completed order that food is added to, with its `siteId`. */
  parentOrderId?: string;
  /** How the food is wanted at first. Default: as the chain has set it. */
  deliveryMode?: ItemDeliveryMode;
  /**
   * Rendered inside the context component, so they can read the order context but appear only once
   * there is an anchor.
   */
  children: ReactNode;
}

const css = cssBlock("nm-standard-order-context");

const useItemDeliveries = (deliveryMode?: ItemDeliveryMode) => {
  const settings = useFoodAndBeverageConfiguration();
  // Memoized so that the config keeps the same delivery object until the settings or the requested
  // mode change.
  return useMemo(() => {
    const isDeliveredToSeats = Boolean(settings.inSeatItemDelivery);
    const { Delivery, Pickup } = ItemDeliveryMode;
    // The chain's default of delivery counts only if it also brings food to seats. With
    // `defaultDeliveryMode` set to Delivery but `inSeatItemDelivery` off, the order starts with
    // Pickup. A `deliveryMode` from the page goes before both and isn't checked against these
    // settings.
    const isBrought = isDeliveredToSeats && settings.defaultDeliveryMode === Delivery;
    return {
      defaultMode: deliveryMode ?? (isBrought ? Delivery : Pickup),
      availableMethods: [
        ...pickupDeliveryMethods,
        ...(isDeliveredToSeats ? [ItemDeliveryMethod.InSeatDelivery] : []),
        ...(settings.locationItemDelivery ? [ItemDeliveryMethod.CustomLocationDelivery] : []),
      ],
    };
  }, [settings, deliveryMode]);
};

/**
 * The order of the checks decides: a showtime wins over a site, even if both are given.
 */
const getAnchor = (props: MobileStandardOrderContextProps) => {
  const { showtimeId, isChoosingBookingMode, siteId, parentOrderId } = props;
  if (showtimeId)
    return { type: StandardOrderContextType.Showtime, showtimeId, isChoosingBookingMode };
  // A `parentOrderId` without a `siteId` also ends here, so it gives no context at all.
  if (!siteId) return undefined;
  return parentOrderId
    ? { type: StandardOrderContextType.ParentOrder, siteId, parentOrderId }
    : { type: StandardOrderContextType.Site, siteId };
};

/** What is ordered on this page, for all components in it. */
export const MobileStandardOrderContext = (props: MobileStandardOrderContextProps) => {
  const itemDeliveries = useItemDeliveries(props.deliveryMode);
  const navigateHome = useNavigateHome();
  const { orderContext } = useTransactionLanguageText().transaction.omnichannel;
  const { title, message } = useDisplayText().failedToLoad;
  const anchor = getAnchor(props);
  return (
    <div className={css.block()}>
      {anchor && (
        <WexelStandardOrderContextComponent
          {...anchor}
          config={{ itemDeliveries }}
          displayText={{
            ...orderContext,
            failedToLoadDataTitle: title,
            failedToLoadDataMessage: message || [],
          }}
          events={{ onMessageActionButtonClicked: navigateHome }}
        >
          {props.children}
        </WexelStandardOrderContextComponent>
      )}
    </div>
  );
};
MobileStandardOrderContext.displayName = "StandardOrderContext";
