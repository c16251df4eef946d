/*
 * Puts together the page on which tickets for one showtime are chosen, saved and carried on to the
 * next step. The showtime id comes from the route and is handed to the helpers above the page. The
 * proceed button calls useProceed, which saves through the ticket picker's ref and then opens the
 * seats or the next step. Seats may come before or after the tickets, and areSeatsMissing
 * recognises the first case with no seats left. It decides the page's error, the way back after a
 * failed save and the notice that outlives the page.
 */
import { useIonViewDidLeave } from "@ionic/react";
import { observer } from "mobx-react-lite";
import { useTicketsConfiguration, useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { useRef } from "react";
import { getShowtime } from "ulk-domain/browsing";
import { addNotification, dismissNotification, getNotifications } from "ulk-domain/notifications";
import { getOrderShowtimeSeatCount } from "ulk-domain/order/contents";
import { canOrderShowtime } from "ulk-domain/order/context";
import { getOrderBookingMode, hasOrder } from "ulk-domain/order/lifecycle";
import { hasAllocatedSeating } from "ulk-domain/seats";
import { cssBlock, useRunning } from "ulk-ui/frame";
import { WexelMemberTicketRedemptionCardPickerComponent } from "ulk-ui/order/redemption-codes";
import { seatsUnavailableId, WexelTicketPickerComponent } from "ulk-ui/order/tickets";
import type { TicketPickerHandle } from "ulk-ui/order/tickets";
import { WexelOrderTotalsComponent } from "ulk-ui/order/totals";
import { Page } from "../../frame/Page.tsx";
import { Divider, PageSection } from "../../frame/PageSection.tsx";
import { useNavigateToShowtimeSeats } from "../../navigation/destinations.ts";
import { ShowtimeRoutePath } from "../../navigation/routePaths.ts";
import { useNavigation, useRouteParams } from "../../navigation/useNavigation.ts";
import { MobileOrderExpiryCountdown } from "../../ordering/cart/MobileOrderExpiryCountdown.tsx";
import { CustomTicketingMessage } from "../../ordering/context/CustomTicketingMessage.tsx";
import { MobileShowtimeSummary } from "../../ordering/context/MobileShowtimeSummary.tsx";
import { MobileStandardOrderContext } from "../../ordering/context/MobileStandardOrderContext.tsx";
import { useOpenStepAfterSeatsAndTickets } from "../../ordering/next-step/useOpenStepAfterSeatsAndTickets.ts";
import { useTicketingCaptchaConfig } from "../../ordering/seats/useTicketingCaptchaConfig.ts";
import { SeatsAndTotal } from "../../ordering/totals/SeatsAndTotal.tsx";
import { AddVoucherOrCard } from "./AddVoucherOrCard.tsx";
import "./TicketsPage.css";

const css = cssBlock("nm-tickets-page");

/** With seats chosen first, whether there are none: they can be sold before the tickets are saved. */
const areSeatsMissing = (showtimeId: string) =>
  getShowtime(showtimeId) !== undefined &&
  hasAllocatedSeating(showtimeId) &&
  getOrderShowtimeSeatCount(showtimeId) === 0;

/**
 * The text of the page's error state, or undefined if the page can be shown. A missing id is
 * reported first, so no showtime is looked up without one.
 */
const getStateError = (showtimeId: string) => {
  if (!showtimeId) return "showtimeId is null";
  // A showtime that isn't loaded gives no error, because areSeatsMissing asks for a loaded one. If
  // seats come first, 0 seats give the error and 1 seat doesn't.
  return areSeatsMissing(showtimeId)
    ? "Showtime is seat first ordering but 0 seats selected"
    : undefined;
};

/** The page takes its notices with it, but the guest has to read why they are choosing seats again. */
const useLeaveSeatsNotice = (showtimeId: string) =>
  useIonViewDidLeave(() => {
    const notice = getNotifications().find(({ id }) => id === seatsUnavailableId);
    // A guest who leaves with seats still in the order, or without this notice, has nothing to be
    // told.
    if (!notice || !areSeatsMissing(showtimeId)) return;
    // The copy keeps the id of the notice, so the old one goes first. The new one has autoDismiss
    // off and doesn't vanish before it is read.
    dismissNotification(notice.id);
    addNotification({ ...notice, autoDismiss: false });
  });

/** Saves the tickets, and continues with the seats if these come second. */
const useProceed = (showtimeId: string) => {
  const picker = useRef<TicketPickerHandle>(null);
  const navigateToSeats = useNavigateToShowtimeSeats();
  const { goBack } = useNavigation();
  const openNextStep = useOpenStepAfterSeatsAndTickets();
  // The flag is passed on as the navigation bar's loading state while the save and the step after
  // it are running.
  const [isProceeding, proceed] = useRunning(async () => {
    const showtime = getShowtime(showtimeId);
    // The showtime is needed after the save to choose the next step, so a missing one stops
    // everything before tickets are saved.
    if (!showtime) throw new Error(`The showtime ${showtimeId} isn't loaded.`);
    // Until the picker is mounted its ref is null, and the optional call then gives undefined.
    // That counts as a save that failed, so no next step is opened.
    if (!(await picker.current?.handleProceed())) {
      // A failed save leaves the guest on this page, with one exception: if there is an order but
      // its seats are gone, tickets can't be saved here, and the guest goes back.
      if (hasOrder() && areSeatsMissing(showtimeId)) goBack();
      return;
    }
    // The showtime has numbered seats, but they weren't chosen first, so they are chosen now. If
    // they came first, or if the showtime has none, the order goes on to the step after seats and
    // tickets.
    if (showtime.isAllocatedSeating && !hasAllocatedSeating(showtimeId))
      navigateToSeats(showtimeId);
    else await openNextStep(showtime);
  });
  return { picker, isProceeding, proceed };
};

/** Where the guest chooses tickets for a showtime. */
export const TicketsPage = observer(() => {
  const { showtimeId } = useRouteParams(ShowtimeRoutePath.ShowtimeTickets);
  const { omnichannel, pages } = useTicketsLanguageText();
  const { bookingFees, ticketRedemption, showTicketsForUnselectedAreaCategories } =
    useTicketsConfiguration();
  const captcha = useTicketingCaptchaConfig();
  // This ref has to reach the ticket picker below, since proceed saves through its handleProceed.
  const { picker, isProceeding, proceed } = useProceed(showtimeId);
  useLeaveSeatsNotice(showtimeId);
  // The error, the order check and the booking mode are read while rendering, inside observer, so
  // a change in the MobX state behind them renders the page again.
  return (
    <Page
      className={css.block({
        hideBookingFee: !bookingFees.showOnOrder,
        isTicketRedemptionEnabled: Boolean(ticketRedemption),
      })}
      heading={pages.ticketPicker.heading}
      enableRefresh
      pageStateErrorMessage={getStateError(showtimeId)}
      floatingElement={
        // Here only the total changes.
        <div aria-live="polite">
          <SeatsAndTotal showtimeId={showtimeId} />
        </div>
      }
      navigationBarProps={{
        proceedButtonLabel: pages.ticketPicker.proceedButtonLabel,
        onProceedButtonClicked: proceed,
        isLoading: isProceeding,
        disableProceedButton: !canOrderShowtime(showtimeId, getOrderBookingMode()),
      }}
    >
      <MobileStandardOrderContext showtimeId={showtimeId}>
        <MobileOrderExpiryCountdown />
        <PageSection className={css.element("showtime-summary")}>
          <MobileShowtimeSummary showSeats={false} />
        </PageSection>
        <Divider />
        <PageSection>
          <CustomTicketingMessage showtimeId={showtimeId} page="tickets" />
          <AddVoucherOrCard showtimeId={showtimeId} css={css} />
          <WexelMemberTicketRedemptionCardPickerComponent
            displayText={omnichannel.memberTicketRedemptionCardPicker}
            config={{ memberSubscriptionCards: { showCardNumber: true } }}
            assets={{ addCardButtonIconName: "plus" }}
          />
          <WexelTicketPickerComponent
            ref={picker}
            displayText={omnichannel.ticketPicker}
            config={{
              displayErrorsInline: false,
              showBookingFees: bookingFees.showOnTickets,
              showTicketsInUnselectedAreaCategories: showTicketsForUnselectedAreaCategories,
              captcha,
            }}
          />
          <WexelOrderTotalsComponent config={{ showBookingFee: bookingFees.showOnOrder }} />
        </PageSection>
      </MobileStandardOrderContext>
    </Page>
  );
});
// The function given to observer has no name of its own, so React's tools get one here.
TicketsPage.displayName = "TicketsPage";
