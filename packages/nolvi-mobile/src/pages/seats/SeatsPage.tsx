/*
 * Lets a guest pick seats for the showtime in the route and then moves the order on. The page's
 * button doesn't save by itself: it calls the function from useProceed, which asks the seat picker
 * through a ref, and the picker's answer decides whether navigation follows. With allocated
 * seating the tickets page comes next; otherwise the tickets were chosen before, and the step
 * after both opens. The page and the line of chosen seats are separate observers, so each follows
 * the order state that it reads while drawing.
 */
import { observer } from "mobx-react-lite";
import { useSeatMapLanguageText, useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { useRef } from "react";
import { getShowtime } from "ulk-domain/browsing";
import { getOrderShowtimeSeatCount, getOrderShowtimeTicketCount } from "ulk-domain/order/contents";
import { canOrderShowtime } from "ulk-domain/order/context";
import { getOrderBookingMode } from "ulk-domain/order/lifecycle";
import { getShowtimeSeatAvailability, hasAllocatedSeating } from "ulk-domain/seats";
import { cssBlock, useRunning } from "ulk-ui/frame";
import { WexelOrderSeatPickerComponent } from "ulk-ui/order/seats/order-picker";
import type { OrderSeatPickerHandle } from "ulk-ui/order/seats/order-picker";
import { Page } from "../../frame/Page.tsx";
import { Divider, PageSection } from "../../frame/PageSection.tsx";
import {
  useNavigateHome,
  useNavigateToFilm,
  useNavigateToShowtimeTickets,
} from "../../navigation/destinations.ts";
import { ShowtimeRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { MobileOrderExpiryCountdown } from "../../ordering/cart/MobileOrderExpiryCountdown.tsx";
import { CustomTicketingMessage } from "../../ordering/context/CustomTicketingMessage.tsx";
import { MobileShowtimeSummary } from "../../ordering/context/MobileShowtimeSummary.tsx";
import { MobileStandardOrderContext } from "../../ordering/context/MobileStandardOrderContext.tsx";
import { useOpenStepAfterSeatsAndTickets } from "../../ordering/next-step/useOpenStepAfterSeatsAndTickets.ts";
import { useHandleSeatClicked } from "../../ordering/seats/useHandleSeatClicked.ts";
import { useTicketingCaptchaConfig } from "../../ordering/seats/useTicketingCaptchaConfig.ts";
import { SeatsAndTotal } from "../../ordering/totals/SeatsAndTotal.tsx";
import "./SeatsPage.css";

const css = cssBlock("nm-seats-page");

/**
 * Gives the reason why the page can't be used, or undefined when it can. A loaded showtime without
 * allocated seating needs tickets first: with 0 tickets the message comes back, with 2 it doesn't.
 */
const getStateError = (showtimeId: string) => {
  if (!showtimeId) return "showtimeId is null";
  // Falsy as well while the showtime isn't loaded, so a page that opens before its data has no
  // error; the check takes effect once the showtime is there.
  const needsTickets = getShowtime(showtimeId) && !hasAllocatedSeating(showtimeId);
  return needsTickets && getOrderShowtimeTicketCount(showtimeId) === 0
    ? "Showtime is ticket first ordering but 0 tickets selected"
    : undefined;
};

/** Not while the hall is loading, nor when that has failed, no seat is free or none for this guest. */
const canChooseSeats = (showtimeId: string) =>
  getShowtimeSeatAvailability(showtimeId)?.isSoldOut === false &&
  canOrderShowtime(showtimeId, getOrderBookingMode());

/** Saves the seats, and continues with the tickets if these come second. */
const useProceed = (showtimeId: string) => {
  // Filled by the seat picker when it mounts. The page has to pass this ref on, or proceeding ends
  // without saving or navigating.
  const picker = useRef<OrderSeatPickerHandle>(null);
  const navigateToTickets = useNavigateToShowtimeTickets();
  const openNextStep = useOpenStepAfterSeatsAndTickets();
  // The running flag goes to the navigation bar as its loading state, so the button shows that
  // seats are being saved until the whole function has ended, including the wait for the next
  // step.
  const [isProceeding, proceed] = useRunning(async () => {
    const showtime = getShowtime(showtimeId);
    if (!showtime) throw new Error(`The showtime ${showtimeId} isn't loaded.`);
    // Has to come before any navigation: a falsy answer, or a picker that isn't mounted, keeps the
    // guest on this page with the order's next step unopened.
    if (!(await picker.current?.handleProceed())) return;
    // Allocated seating means that seats come first and tickets are still to be chosen. In the
    // other case getStateError has already asked for tickets, so both are done.
    if (hasAllocatedSeating(showtimeId)) navigateToTickets(showtimeId);
    else await openNextStep(showtime);
  });
  return { picker, isProceeding, proceed };
};

const useOpenFilm = (showtimeId: string) => {
  const navigateToFilm = useNavigateToFilm();
  const navigateHome = useNavigateHome();
  return () => {
    // Looked up at the tap and not while drawing, so a showtime that loaded in the meantime
    // counts. Without a film id the guest goes home instead of to a film page that can't be named.
    const filmId = getShowtime(showtimeId)?.filmId;
    return filmId ? navigateToFilm(filmId) : navigateHome();
  };
};

/** By itself, so that a tap on a seat doesn't draw the page again. */
const ChosenSeats = observer(({ showtimeId }: { showtimeId: string }) =>
  getOrderShowtimeSeatCount(showtimeId) > 0 ? <SeatsAndTotal showtimeId={showtimeId} /> : null,
);
ChosenSeats.displayName = "ChosenSeats";

/** Where the guest chooses seats for a showtime. */
export const SeatsPage = observer(() => {
  const { showtimeId } = useRouteParams(ShowtimeRoutePath.ShowtimeSeats);
  const { heading, proceedButtonLabel } = useTicketsLanguageText().pages.seatPicker;
  const { orderSeatPicker } = useSeatMapLanguageText().seatMap.omnichannel;
  const captcha = useTicketingCaptchaConfig();
  const handleSeatClicked = useHandleSeatClicked();
  const openFilm = useOpenFilm(showtimeId);
  const { picker, isProceeding, proceed } = useProceed(showtimeId);
  return (
    <Page
      className={css.block()}
      heading={heading}
      enableRefresh
      pageStateErrorMessage={getStateError(showtimeId)}
      floatingElement={<ChosenSeats showtimeId={showtimeId} />}
      navigationBarProps={{
        proceedButtonLabel,
        onProceedButtonClicked: proceed,
        isLoading: isProceeding,
        disableProceedButton: !canChooseSeats(showtimeId),
      }}
    >
      <MobileStandardOrderContext showtimeId={showtimeId}>
        <MobileOrderExpiryCountdown />
        <PageSection className={css.element("showtime-summary")}>
          <MobileShowtimeSummary showSeats={false} />
        </PageSection>
        <Divider />
        <PageSection className={css.element("seat-picker")}>
          <CustomTicketingMessage showtimeId={showtimeId} page="seats" />
          <WexelOrderSeatPickerComponent
            ref={picker}
            displayText={orderSeatPicker}
            config={{
              messageActionButton: { show: true },
              notification: { displayInline: false },
              captcha,
            }}
            events={{ onSeatClicked: handleSeatClicked, onMessageActionButtonClicked: openFilm }}
          />
        </PageSection>
      </MobileStandardOrderContext>
    </Page>
  );
});
SeatsPage.displayName = "SeatsPage";
