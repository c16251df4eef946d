/*
 * Draws three rows for one showtime of the order: start time, screen and seats. The showtime comes
 * in as a prop, while the settings, texts and sites come from the ticket's context, so it has to
 * be drawn inside that provider. The first row can carry the calendar button and the last one the
 * button to change seats; both depend on the showtime's status as well as on the settings.
 */
import type { CompletedOrderShowtime } from "ulk-domain/order/completion";
import { DescriptionList } from "../../basics/description-list/DescriptionList.tsx";
import { DescriptionListItem } from "../../basics/description-list/DescriptionListItem.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useDisplayText, useI18n } from "../../frame/useUlkContext.ts";
import { formatAreaNames, formatSeatLabels } from "../../order/seats/labels/seatLabels.ts";
import { CompletedOrderAddToCalendarButton } from "../calendar/CompletedOrderAddToCalendarButton.tsx";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderSwapSeatsButton } from "../swap-seats/CompletedOrderSwapSeatsButton.tsx";
import "./CompletedOrderShowtimeSummary.css";

/**
 * The .css file imported above has to use the same block name.
 */
const css = cssBlock("wx-completed-order-showtime-summary");

/** When and where the guest sits. */
export const CompletedOrderShowtimeSummary = (props: { orderShowtime: CompletedOrderShowtime }) => {
  // The inner orderShowtime is the part that holds the seats, and the button for changing them
  // needs it whole.
  const { status, showtime, screen, orderShowtime } = props.orderShowtime;
  // An expired or refunded showtime keeps its three rows but loses both buttons, whatever the
  // settings say.
  const isOver = status === "expired" || status === "refunded";
  const { config, displayText, relatedData } = useCompletedOrderComponent();
  const { seat: seatTexts } = useDisplayText();
  const i18n = useI18n();
  // Without seats the formatters below still get a list, only an empty one.
  const seats = orderShowtime.seats ?? [];
  // Stays empty without a screen, and the row then shows no area either, as the format needs both
  // names.
  const screenName = screen && i18n.translatable(screen.name);
  const areaSummary = formatAreaNames(seats, seatTexts, i18n);
  // The start is written in the time zone of the cinema rather than that of the device. If the
  // site isn't among the related data, the empty object leaves the zone undefined instead of
  // throwing.
  const { ianaTimeZoneName } = relatedData.sites.getOptional(showtime.siteId) ?? {};
  return (
    <DescriptionList className={css.block()}>
      <DescriptionListItem
        className={css.element("showtime")}
        title={displayText.showtimeStartsAtLabel}
        description={i18n.template(
          displayText.showtimeStartsAtFormat,
          { startsAt: showtime.schedule.startsAt },
          { date: { ianaTimeZoneName } },
        )}
      >
        {!isOver && config.addToCalendar.showButton && <CompletedOrderAddToCalendarButton />}
      </DescriptionListItem>
      <DescriptionListItem
        className={css.element("screen")}
        title={displayText.showtimeScreenSummaryLabel}
        description={
          screenName && areaSummary
            ? i18n.template(displayText.showtimeScreenSummaryFormat, { screenName, areaSummary })
            : screenName
        }
      />
      <DescriptionListItem
        className={css.element("seats")}
        title={displayText.showtimeSeatSummaryLabel}
        description={formatSeatLabels(seats, seatTexts, i18n)}
      >
        {!isOver && config.swapSeats.showButton && (
          <CompletedOrderSwapSeatsButton orderShowtime={orderShowtime} />
        )}
      </DescriptionListItem>
    </DescriptionList>
  );
};
// Set by hand, so that React's developer tools show this name even if a build shortens the
// function's own.
CompletedOrderShowtimeSummary.displayName = "CompletedOrderShowtimeSummary";
