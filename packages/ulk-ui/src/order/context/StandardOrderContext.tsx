/*
 * Loads what an order is for and provides it to the steps below, or shows a message in their
 * place. The ids among the props form a subject, from which the loading, the delivery options and
 * the check for another order all start. What to draw is then decided in a fixed order: another
 * order first, then missing data, then a showtime that can't be booked, and last the children. As
 * an observer it draws again when the observed data changes, such as after a sign-in.
 */
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { getPendingBookingPeriod, getScreen } from "ulk-domain/browsing";
import { withTimeout } from "ulk-domain/http";
import {
  canOrderShowtime,
  changeItemDeliveryMode,
  getItemDeliveryOptions,
  getSubjectParentOrder,
  getSubjectShowtime,
  isSubjectLoaded,
  loadOrderSubject,
} from "ulk-domain/order/context";
import type { OrderSubject } from "ulk-domain/order/context";
import { getItemDeliveryMode } from "ulk-domain/order/deliveries";
import type { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import { getOrderBookingMode } from "ulk-domain/order/lifecycle";
import { getSeatLayout } from "ulk-domain/seats";
import { LoadingState } from "ulk-domain/stores";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import { useRefreshMember } from "../../frame/hooks/useRefreshMember.ts";
import { useResetCount } from "../../frame/hooks/useResetCount.ts";
import { useUnchanged } from "../../frame/hooks/useUnchanged.ts";
import {
  standardOrderContextDefaults,
  standardOrderContextSchema,
} from "./StandardOrderContext.defaults.ts";
import type { StandardOrderContextProps } from "./StandardOrderContext.defaults.ts";
import {
  StandardOrderContextMessage,
  StandardOrderContextMessageType,
} from "./StandardOrderContextMessage.tsx";
import { StandardOrderComponentContext } from "./StandardOrderContextValue.ts";
import type { StandardOrderContextValue } from "./StandardOrderContextValue.ts";
import { useAbandonOtherOrder } from "./useAbandonOtherOrder.ts";

const css = cssBlock("wx-standard-order-context");
/** In milliseconds. Data that arrives later still replaces the error message. */
const timeLimit = 15_000;

/**
 * The count isn't read here. It is an argument so that a new count makes for a new load.
 */
const load = (subject: OrderSubject, _resets: number) =>
  withTimeout(() => loadOrderSubject(subject), timeLimit);

const useItemDeliveries = (subject: OrderSubject, props: StandardOrderContextProps) => {
  const {
    defaultMode,
    enableDeliveryModePreview = false,
    ...presets
  } = props.config.itemDeliveries;
  // What the guest has chosen goes before the configured default.
  const mode = getItemDeliveryMode() ?? defaultMode;
  const options = getItemDeliveryOptions(subject, mode, presets);
  // `setMode` depends on this object, so keeping it while nothing changes keeps the callback the
  // same between draws.
  const deliveryOption = useUnchanged(options.deliveryOption);
  // Asks for the current mode when called instead of using `mode`, which may be older by then.
  const setMode = useCallback(
    (newMode: ItemDeliveryMode) =>
      changeItemDeliveryMode(newMode, getItemDeliveryMode() ?? defaultMode, deliveryOption),
    [defaultMode, deliveryOption],
  );
  return { ...options, mode, setMode, enableDeliveryModePreview };
};

/** Binds the steps of an order below it to what is ordered, and says how food reaches the guest. */
export const StandardOrderContext = observer((props: StandardOrderContextProps) => {
  const { type, displayText, assets, events, children } = props;
  // Each type of context has only some of these ids. The annotation lets all of them be read, with
  // undefined for those that the type lacks.
  const {
    isChoosingBookingMode,
    showtimeId,
    siteId,
    siteOrderLocationId,
    screenId,
    parentOrderId,
  }: OrderSubject & { isChoosingBookingMode?: boolean } = props;
  const subject = { showtimeId, siteId, siteOrderLocationId, screenId, parentOrderId };
  const isLoaded = isSubjectLoaded(subject);
  const { loadingState, isReloading, reload } = useLoadingState({
    load,
    args: [subject, useResetCount(isLoaded)],
  });
  const rewards = useRefreshMember();

  const itemDeliveries = useItemDeliveries(subject, props);
  const isOrderChecked = useAbandonOtherOrder(subject);
  const showtime = getSubjectShowtime(subject);
  // The type says which of the ids there are.
  const value = useUnchanged({
    type,
    ...subject,
    loadingState,
    parentOrder: getSubjectParentOrder(subject),
    showtime,
    screen: showtime && getScreen(showtime.screenId),
    seatLayout: showtime && getSeatLayout(showtime.seatLayoutId),
    itemDeliveries,
  } as StandardOrderContextValue);

  // Until this is settled the steps aren't drawn, so they can't work on an order for something
  // else.
  if (!isOrderChecked) return null;
  const message = { displayText, assets, events };
  const isLoading = loadingState === LoadingState.Loading;
  // During a reload the message stays, and its button shows the progress. A first load passes
  // through here and draws the children with the loading style. Once the subject is loaded, a
  // failed load no longer brings up the message.
  if (!isLoaded && (isReloading || !isLoading)) {
    // The request succeeded and still there is no subject. For a screen this means that nothing
    // plays there, so a retry isn't offered.
    const hasNoShowtime = screenId && loadingState === LoadingState.Success;
    return hasNoShowtime ? (
      <StandardOrderContextMessage
        {...message}
        messageType={StandardOrderContextMessageType.NoShowtimeForScreen}
      />
    ) : (
      <StandardOrderContextMessage
        {...message}
        messageType={StandardOrderContextMessageType.FailedToLoadData}
        isReloading={isReloading}
        onRetry={reload}
      />
    );
  }
  // A member's rewards can open a showtime.
  const areRewardsLoading = rewards.loadingState === LoadingState.Loading;
  // While the guest is still choosing between buying and reserving, no mode is passed, so that the
  // current one doesn't decide.
  const bookingMode = isChoosingBookingMode ? undefined : getOrderBookingMode();
  // Waits for the showtime and the rewards, or a member could briefly be told that a showtime is
  // unavailable which a reward opens.
  if (
    showtimeId &&
    !isLoading &&
    !areRewardsLoading &&
    !canOrderShowtime(showtimeId, bookingMode)
  ) {
    // A period still to come gives a date to name. Without one the showtime counts as unavailable
    // for this guest.
    const bookingPeriod = getPendingBookingPeriod(showtimeId, bookingMode);
    return bookingPeriod ? (
      <StandardOrderContextMessage
        {...message}
        messageType={StandardOrderContextMessageType.FutureAdvanceBookingPeriod}
        bookingPeriod={bookingPeriod}
      />
    ) : (
      <StandardOrderContextMessage
        {...message}
        messageType={StandardOrderContextMessageType.ShowtimeUnavailable}
      />
    );
  }
  // The children are also drawn while data is loading, so they must expect a value whose showtime,
  // screen or seat layout is undefined.
  return (
    <StandardOrderComponentContext value={value}>
      <div className={css.block({ loading: isLoading })}>{children}</div>
    </StandardOrderComponentContext>
  );
});
StandardOrderContext.displayName = "StandardOrderContext";

export const WexelStandardOrderContextComponent = publicComponent(
  StandardOrderContext,
  standardOrderContextDefaults,
  standardOrderContextSchema,
);
