/*
 * Lets the guest choose between buying and reserving for the showtime of the surrounding order
 * context, and keeps the stored booking mode to one the showtime allows. The mode lives in the
 * domain, not in the component: each render reads it, works out which mode can stand, and an
 * effect writes that back if it differs. An order in progress replaces the options with a message,
 * and a showtime still missing replaces them with a skeleton or nothing.
 */
import { observer } from "mobx-react-lite";
import { use, useEffect, useId } from "react";
import {
  canBookShowtime,
  getPendingBookingPeriod,
  isClosedToGuest,
  isUnpaidBookingAvailable,
} from "ulk-domain/browsing";
import {
  getOrderBookingMode,
  hasOrder,
  isOrderActionInProgress,
  setOrderBookingMode,
} from "ulk-domain/order/lifecycle";
import { BookingMode } from "ulk-domain/sales-api/contract";
import type { Showtime } from "ulk-domain/sales-api/contract";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { Fieldset } from "../../forms/field/Fieldset.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { useShowtimeStandardOrderContext } from "../context/StandardOrderContextValue.ts";
import {
  orderBookingModePickerDefaults,
  orderBookingModePickerSchema,
} from "./OrderBookingModePicker.defaults.ts";
import type { OrderBookingModePickerProps } from "./OrderBookingModePicker.defaults.ts";
import { OrderBookingModePickerMessage } from "./OrderBookingModePickerMessage.tsx";
import { OrderBookingModePickerOption } from "./OrderBookingModePickerOption.tsx";
import type { OfferedMode } from "./OrderBookingModePickerOption.tsx";
import { OrderBookingModePickerSkeleton } from "./OrderBookingModePickerSkeleton.tsx";
import "./OrderBookingModePicker.css";

const css = cssBlock("wx-order-booking-mode-picker");

/**
 * The app's predicate can only narrow what the domain allows. It isn't asked if the domain has
 * already refused, and a missing predicate counts as a yes.
 */
const isUnpaidBookingModeAvailable = (
  { unpaidBookingModeAvailabilityPredicate: isAllowed }: OrderBookingModePickerProps["config"],
  showtime: Showtime,
) => isUnpaidBookingAvailable(showtime.id) && (isAllowed?.(showtime) ?? true);

/** Whether the guest buys tickets, or reserves seats and pays at the cinema. */
export const OrderBookingModePicker = observer((props: OrderBookingModePickerProps) => {
  const { showtime, showtimeId } = useShowtimeStandardOrderContext();
  const { enableSkeletonLoadingIndicators } = useConfig();
  // A picker on a hidden page leaves the mode alone, so it can't change the choice behind the page
  // the guest is looking at.
  const isVisible = use(PageVisibilityContext);
  const name = useId();
  const currentMode = getOrderBookingMode();
  // Used for drawing, for correcting the mode and once more on a click, so that all three agree.
  // Only reservations have to pass the further check; buying depends on canBookShowtime alone.
  const canChoose = (mode: OfferedMode) =>
    showtime !== undefined &&
    canBookShowtime(showtimeId, mode) &&
    (mode === BookingMode.Paid || isUnpaidBookingModeAvailable(props.config, showtime));
  // Keeps the guest's choice only if both modes are open. With reservations alone open, "Paid"
  // becomes "Unpaid"; with neither open the result is "Paid", whose option is then drawn disabled.
  const getPossibleMode = () => {
    if (!canChoose(BookingMode.Unpaid)) return BookingMode.Paid;
    return canChoose(BookingMode.Paid) ? currentMode : BookingMode.Unpaid;
  };
  // The mode of an order can't be changed any more.
  const newMode = showtime && isVisible && !hasOrder() ? getPossibleMode() : currentMode;
  // The stored mode is changed in an effect because a component must not change observed state
  // while it renders. Once the new mode is stored both values are equal and the effect does
  // nothing more.
  useEffect(() => {
    if (newMode && newMode !== currentMode) setOrderBookingMode(newMode);
  }, [newMode, currentMode]);

  // The early returns have to stay below the hooks, since React needs the same hooks to run on
  // every render.
  if (hasOrder()) return <OrderBookingModePickerMessage {...props} />;
  if (!showtime) return enableSkeletonLoadingIndicators ? <OrderBookingModePickerSkeleton /> : null;

  const choose = (mode: OfferedMode) => {
    // Time may have run out since the options were drawn.
    if (canChoose(mode)) setOrderBookingMode(mode);
  };
  const isBusy = isOrderActionInProgress();
  // The selection follows the stored mode, so a click that choose turns down doesn't move it. A
  // mode that can't be chosen stays visible but disabled, with the reason passed on as a pending
  // period or as closed.
  const draw = (mode: OfferedMode) => (
    <OrderBookingModePickerOption
      mode={mode}
      bookingPeriod={getPendingBookingPeriod(showtimeId, mode)}
      isClosed={isClosedToGuest(showtimeId, mode)}
      displayText={props.displayText}
      isSelected={currentMode === mode}
      isDisabled={isBusy || !canChoose(mode)}
      onChange={choose}
    />
  );
  return (
    <Fieldset id="wx-order-booking-mode-picker" name={name} className={css.block()}>
      {draw(BookingMode.Paid)}
      {draw(BookingMode.Unpaid)}
    </Fieldset>
  );
});
// The function given to observer has no name of its own, so this is what React's developer tools
// show.
OrderBookingModePicker.displayName = "OrderBookingModePicker";

export const WexelOrderBookingModePickerComponent = publicComponent(
  OrderBookingModePicker,
  orderBookingModePickerDefaults,
  orderBookingModePickerSchema,
);
