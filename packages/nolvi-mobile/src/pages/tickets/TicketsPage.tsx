import { observer } from "mobx-react-lite";
import { useTicketsConfiguration, useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { useRef } from "react";
import { getShowtime } from "ulk-domain/browsing";
import { getOrderShowtimeSeatCount } from "ulk-domain/order/contents";
import { hasAllocatedSeating } from "ulk-domain/seats";
import { cssBlock, useRunning } from "ulk-ui/frame";
import { WexelTicketPickerComponent } from "ulk-ui/order/tickets";
import type { TicketPickerHandle } from "ulk-ui/order/tickets";
import { WexelOrderTotalsComponent } from "ulk-ui/order/totals";
import { Page } from "../../frame/Page.tsx";
import { Divider, PageSection } from "../../frame/PageSection.tsx";
import { useNavigateToShowtimeSeats } from "../../navigation/destinations.ts";
import { ShowtimeRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { MobileOrderExpiryCountdown } from "../../ordering/cart/MobileOrderExpiryCountdown.tsx";
import { CustomTicketingMessage } from "../../ordering/context/CustomTicketingMessage.tsx";
import { MobileShowtimeSummary } from "../../ordering/context/MobileShowtimeSummary.tsx";
import { MobileStandardOrderContext } from "../../ordering/context/MobileStandardOrderContext.tsx";
import { useOpenStepAfterSeatsAndTickets } from "../../ordering/next-step/useOpenStepAfterSeatsAndTickets.ts";
import { SeatsAndTotal } from "../../ordering/totals/SeatsAndTotal.tsx";
import { AddVoucherOrCard } from "./AddVoucherOrCard.tsx";
import "./TicketsPage.css";

const css = cssBlock("nm-tickets-page");
const reader = { contentName: "TicketsPage" };

const getStateError = (showtimeId: string) => {
  if (!showtimeId) return "showtimeId is null";
  const needsSeats = getShowtime(showtimeId) && hasAllocatedSeating(showtimeId);
  return needsSeats && getOrderShowtimeSeatCount(showtimeId) === 0
    ? "Showtime is seat first ordering but 0 seats selected"
    : undefined;
};

/** Saves the tickets, and continues with the seats if these come second. */
const useProceed = (showtimeId: string) => {
  const picker = useRef<TicketPickerHandle>(null);
  const navigateToSeats = useNavigateToShowtimeSeats();
  const openNextStep = useOpenStepAfterSeatsAndTickets();
  const [isProceeding, proceed] = useRunning(async () => {
    const showtime = getShowtime(showtimeId);
    if (!showtime) throw new Error(`The showtime ${showtimeId} isn't loaded.`);
    if (!(await picker.current?.handleProceed())) return;
    if (showtime.isAllocatedSeating && !hasAllocatedSeating(showtimeId))
      navigateToSeats(showtimeId);
    else await openNextStep(showtime);
  });
  return { picker, isProceeding, proceed };
};

/** Where the guest chooses tickets for a showtime. */
export const TicketsPage = observer(() => {
  const { showtimeId } = useRouteParams(ShowtimeRoutePath.ShowtimeTickets);
  const { omnichannel, pages } = useTicketsLanguageText(reader);
  const { bookingFees, ticketRedemption, showTicketsForUnselectedAreaCategories } =
    useTicketsConfiguration(reader);
  const { picker, isProceeding, proceed } = useProceed(showtimeId);
  return (
    <Page
      className={css.block({
        hideBookingFee: !bookingFees.showOnOrder,
        isTicketRedemptionEnabled: Boolean(ticketRedemption),
      })}
      heading={pages.ticketPicker.heading}
      enableRefresh
      pageStateErrorMessage={getStateError(showtimeId)}
      floatingElement={<SeatsAndTotal showtimeId={showtimeId} />}
      navigationBarProps={{
        proceedButtonLabel: pages.ticketPicker.proceedButtonLabel,
        onProceedButtonClicked: proceed,
        isLoading: isProceeding,
      }}
    >
      <MobileStandardOrderContext showtimeId={showtimeId}>
        <MobileOrderExpiryCountdown />
        <PageSection className={css.element("showtime-summary")}>
          <MobileShowtimeSummary />
        </PageSection>
        <Divider />
        <PageSection>
          <CustomTicketingMessage
            showtimeId={showtimeId}
            page="tickets"
            missingContentErrorConfig={reader}
          />
          <AddVoucherOrCard showtimeId={showtimeId} css={css} />
          <WexelTicketPickerComponent
            ref={picker}
            displayText={omnichannel.ticketPicker}
            config={{
              displayErrorsInline: false,
              showBookingFees: bookingFees.showOnTickets,
              showTicketsInUnselectedAreaCategories: showTicketsForUnselectedAreaCategories,
            }}
          />
          <WexelOrderTotalsComponent config={{ showBookingFee: bookingFees.showOnOrder }} />
        </PageSection>
      </MobileStandardOrderContext>
    </Page>
  );
});
TicketsPage.displayName = "TicketsPage";
