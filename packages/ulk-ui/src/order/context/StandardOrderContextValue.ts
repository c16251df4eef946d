import { use } from "react";
import type { ItemDeliveryOption, ItemPickupOption } from "ulk-domain/order/context";
import { pickupDeliveryMethods } from "ulk-domain/order/deliveries";
import type { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import type {
  ItemDeliveryMethod,
  Order,
  Screen,
  SeatLayout,
  Showtime,
} from "ulk-domain/sales-api/contract";
import type { LoadingState } from "ulk-domain/stores";
import { createComponentContext } from "../../frame/createComponentContext.ts";

/** What the order is for: a showtime, food at a cinema, or food added to a completed order. */
export const StandardOrderContextType = {
  Showtime: "Showtime",
  Site: "Site",
  ParentOrder: "ParentOrder",
} as const;
export type StandardOrderContextType = keyof typeof StandardOrderContextType;

export interface StandardOrderItemDeliveries {
  mode: ItemDeliveryMode;
  setMode: (mode: ItemDeliveryMode) => void;
  deliveryOption?: ItemDeliveryOption;
  pickupOption?: ItemPickupOption;
  /** In the current mode. */
  availableMethods: readonly ItemDeliveryMethod[];
  /** The menu for deliveries can be read although nothing can be delivered now. */
  enableDeliveryModePreview: boolean;
}

interface CommonValue {
  loadingState: LoadingState;
  showtime?: Showtime;
  screen?: Screen;
  seatLayout?: SeatLayout;
  itemDeliveries: StandardOrderItemDeliveries;
}

type ShowtimeStandardOrderContextValue = CommonValue & {
  type: typeof StandardOrderContextType.Showtime;
  showtimeId: string;
};
type SiteStandardOrderContextValue = CommonValue & {
  type: typeof StandardOrderContextType.Site;
  siteId: string;
  /** Tables in the cinema that have a menu of their own. */
  siteOrderLocationId?: string;
};
type ParentOrderStandardOrderContextValue = CommonValue & {
  type: typeof StandardOrderContextType.ParentOrder;
  siteId: string;
  parentOrderId: string;
  parentOrder?: Order;
};

export type StandardOrderContextValue =
  | ShowtimeStandardOrderContextValue
  | SiteStandardOrderContextValue
  | ParentOrderStandardOrderContextValue;

export const StandardOrderComponentContext = createComponentContext<
  StandardOrderContextValue | { type?: undefined; itemDeliveries?: undefined }
>();

/** What is ordered here and how food reaches the guest; an empty record outside of an order. */
export const useStandardOrderContext = () => use(StandardOrderComponentContext);

type Value = ReturnType<typeof useStandardOrderContext>;

export const isShowtimeStandardOrderContext = (
  value: Value,
): value is ShowtimeStandardOrderContextValue => value.type === StandardOrderContextType.Showtime;

export const isSiteStandardOrderContext = (value: Value): value is SiteStandardOrderContextValue =>
  value.type === StandardOrderContextType.Site;

export const isParentOrderStandardOrderContext = (
  value: Value,
): value is ParentOrderStandardOrderContextValue =>
  value.type === StandardOrderContextType.ParentOrder;

export const useShowtimeStandardOrderContext = () => {
  const value = useStandardOrderContext();
  if (!isShowtimeStandardOrderContext(value))
    throw new Error("Standard Order Context Showtime is required.");
  return value;
};

export const useStandardOrderItemDeliveries = () => useStandardOrderContext().itemDeliveries;

/** Outside of an order the given methods, or those of collecting. */
export const useAvailableItemDeliveryMethods = (
  defaultMethods: readonly ItemDeliveryMethod[] = pickupDeliveryMethods,
) => useStandardOrderItemDeliveries()?.availableMethods ?? defaultMethods;
