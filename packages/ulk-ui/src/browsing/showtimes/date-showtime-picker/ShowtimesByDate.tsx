/*
 * Decides which date is selected, and draws the strip with that date's showtimes beneath it. The
 * date is derived at each drawing from the filtered days, the configured choice and the guest's
 * tap, not stored. Taps on the strip and on links in the messages both go up through onDateTapped
 * and come back as tapped.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent } from "react";
import { getAdjacentScreeningDate, selectBusinessDate } from "ulk-domain/browsing";
import { getFilteredScreeningDates } from "ulk-domain/filters";
import type { ShowtimeQuery } from "ulk-domain/sales-api/contract";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { DatePicker } from "../date-picker/DatePicker.tsx";
import { DateShowtimePickerInternalAction } from "./DateShowtimePicker.defaults.ts";
import type { DateShowtimePickerProps } from "./DateShowtimePicker.defaults.ts";
import { ShowtimesOfDate } from "./ShowtimesOfDate.tsx";
import type { AllFilmsProps } from "./ShowtimesOfDate.tsx";

/** A day that the guest has selected. */
export interface TappedDate {
  businessDate: string;
  /** The film whose link led to it. The strip then scrolls to the day, as it may be out of view. */
  filmId?: string;
}

interface ShowtimesByDateProps extends DateShowtimePickerProps, AllFilmsProps {
  query: ShowtimeQuery;
  tapped?: TappedDate;
  onDateTapped: (date: TappedDate) => void;
}

/** Only the selected date says what is shown, so late responses for others change nothing. */
export const ShowtimesByDate = observer((props: ShowtimesByDateProps) => {
  const { query, config, displayText, events, tapped, onDateTapped } = props;
  const i18n = useI18n();
  const screeningDates = getFilteredScreeningDates(query, config.filter?.filterId) ?? [];
  const choice = config.datePicker.selectedBusinessDate;
  const businessDate = selectBusinessDate(screeningDates, choice, tapped?.businessDate);
  // False as well if the tapped date wasn't accepted, for example because its screenings are gone.
  // Its film is then not scrolled to.
  const isTapped = businessDate === tapped?.businessDate;
  // Calls the latest handler without making it a dependency, so a new events object doesn't report
  // the same date again.
  const reportDate = useEffectEvent(() => events.onDateClicked?.(businessDate));
  // Runs on mounting and when the date changes; a tap on the day already selected reports nothing.
  useEffect(() => reportDate(), [businessDate]);

  // The text for a film that a cinema doesn't show on the selected date, with a link to a date on
  // which it does.
  const getNoShowtimesText = (siteId: string, filmId: string) => {
    const date = getAdjacentScreeningDate(screeningDates, businessDate, { siteId, filmId });
    if (!date) return { label: displayText.noShowtimesForSiteAndFilmMessage };
    // Business dates compare as strings: "2026-11-03" is after "2026-10-30", so the text speaks of
    // the next screening, otherwise of the last.
    const format =
      date > businessDate
        ? displayText.nextShowtimeForSiteOnDateMessage
        : displayText.lastShowtimeForSiteOnDateMessage;
    const action = () => onDateTapped({ businessDate: date, filmId });
    return {
      label: i18n.displayTextLabel(format, { nextScreeningDate: date, lastScreeningDate: date })!,
      internalActions: [{ name: DateShowtimePickerInternalAction.NavigateToDate, action }],
    };
  };

  const showtimes = (
    <ShowtimesOfDate
      {...props}
      businessDate={businessDate}
      filmIdToShow={isTapped ? tapped?.filmId : undefined}
      getNoShowtimesForSiteDisplayTextProps={getNoShowtimesText}
    />
  );
  // Without days, only the message says that the filter leaves none.
  if (!config.datePicker.show || screeningDates.length === 0) return showtimes;
  // A day tapped in the strip is in view already, so the strip doesn't scroll for it.
  return (
    <DatePicker
      businessDates={screeningDates.map((date) => date.businessDate)}
      selectedBusinessDate={businessDate}
      onDateClicked={(date) => onDateTapped({ businessDate: date })}
      dateFormat={displayText.datePickerDateFormat}
      todayDateFormat={displayText.datePickerTodayDateFormat}
      dateExternallyClicked={!isTapped || tapped?.filmId !== undefined}
    >
      {showtimes}
    </DatePicker>
  );
});
ShowtimesByDate.displayName = "ShowtimesByDate";
