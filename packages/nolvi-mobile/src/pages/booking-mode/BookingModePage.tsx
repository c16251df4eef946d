/*
 * Lets the guest pick the booking mode for the showtime in the route, then goes on to the first
 * step of the booking. The picker and the proceed button share no state in this component: the
 * button reads the mode from the order through getOrderBookingMode. The picker therefore has to
 * sit inside the order context for the same showtime.
 */
import { observer } from "mobx-react-lite";
import { useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { getShowtime } from "ulk-domain/browsing";
import { canOrderShowtime } from "ulk-domain/order/context";
import { getOrderBookingMode } from "ulk-domain/order/lifecycle";
import { cssBlock } from "ulk-ui/frame";
import { WexelOrderBookingModePickerComponent } from "ulk-ui/order/booking-mode";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { ShowtimeRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { useNavigateToFirstStep } from "../../navigation/useOnShowtimeClicked.ts";
import { MobileStandardOrderContext } from "../../ordering/context/MobileStandardOrderContext.tsx";

const css = cssBlock("nm-booking-mode-page");

/** Whether the guest buys tickets or reserves seats, before the first step of a booking. */
export const BookingModePage = observer(() => {
  const { showtimeId } = useRouteParams(ShowtimeRoutePath.ShowtimeBookingMode);
  const { omnichannel, pages } = useTicketsLanguageText();
  const navigateToFirstStep = useNavigateToFirstStep();
  return (
    <Page
      className={css.block()}
      heading={pages.bookingMode.heading}
      pageStateErrorMessage={showtimeId ? undefined : "showtimeId is null"}
      navigationBarProps={{
        proceedButtonLabel: pages.bookingMode.proceedButtonLabel,
        // The handler checks nothing itself and relies on the disabled state below. That holds
        // while getShowtime finds no showtime for the id, and while the showtime can't be ordered
        // in the current mode. The showtime is tested first, so canOrderShowtime is asked only
        // about one that was found.
        onProceedButtonClicked: () => navigateToFirstStep(showtimeId),
        // The showtime decides which step is next.
        disableProceedButton:
          !getShowtime(showtimeId) || !canOrderShowtime(showtimeId, getOrderBookingMode()),
      }}
    >
      <PageSection className={css.element("booking-mode-picker")}>
        <MobileStandardOrderContext showtimeId={showtimeId} isChoosingBookingMode>
          <WexelOrderBookingModePickerComponent displayText={omnichannel.orderBookingModePicker} />
        </MobileStandardOrderContext>
      </PageSection>
    </Page>
  );
});
BookingModePage.displayName = "BookingModePage";
