import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useState } from "react";
import { getAdjacentScreeningDate } from "ulk-domain/browsing";
import { getFilteredScreeningDates } from "ulk-domain/filters";
import type { ShowtimeQuery } from "ulk-domain/sales-api/contract";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { DatePicker } from "../date-picker/DatePicker.tsx";
import { DateShowtimePickerInternalAction } from "./DateShowtimePicker.defaults.ts";
import type { DateShowtimePickerProps } from "./DateShowtimePicker.defaults.ts";
import { resolveBusinessDateChoice } from "./resolveBusinessDateChoice.ts";
import { ShowtimesOfDate } from "./ShowtimesOfDate.tsx";
import type { AllFilmsProps } from "./ShowtimesOfDate.tsx";

interface ShowtimesByDateProps extends DateShowtimePickerProps, AllFilmsProps {
  query: ShowtimeQuery;
}

interface SelectedDate {
  businessDate: string;
  /** Whether the strip must scroll to it, as the guest has not tapped it there. */
  isExternal: boolean;
  /** The film because of which it was selected. */
  filmId?: string;
}

/** Only the selected date says what is shown, so late responses for others change nothing. */
export const ShowtimesByDate = observer((props: ShowtimesByDateProps) => {
  const { query, config, displayText, events } = props;
  const i18n = useI18n();
  const screeningDates = getFilteredScreeningDates(query, config.filter?.filterId) ?? [];
  const [selected, setSelected] = useState<SelectedDate>(() => ({
    businessDate: resolveBusinessDateChoice(config.datePicker.selectedBusinessDate, screeningDates),
    isExternal: true,
  }));
  const { businessDate } = selected;
  const reportDate = useEffectEvent(() => events.onDateClicked?.(businessDate));
  useEffect(() => reportDate(), [businessDate]);

  const getNoShowtimesText = (siteId: string, filmId: string) => {
    const date = getAdjacentScreeningDate(screeningDates, businessDate, { siteId, filmId });
    if (!date) return { label: displayText.noShowtimesForSiteAndFilmMessage };
    const format =
      date > businessDate
        ? displayText.nextShowtimeForSiteOnDateMessage
        : displayText.lastShowtimeForSiteOnDateMessage;
    const action = () => setSelected({ businessDate: date, isExternal: true, filmId });
    return {
      label: i18n.displayTextLabel(format, { nextScreeningDate: date, lastScreeningDate: date })!,
      internalActions: [{ name: DateShowtimePickerInternalAction.NavigateToDate, action }],
    };
  };

  const showtimes = (
    <ShowtimesOfDate
      {...props}
      businessDate={businessDate}
      filmIdToShow={selected.filmId}
      getNoShowtimesForSiteDisplayTextProps={getNoShowtimesText}
    />
  );
  if (!config.datePicker.show) return showtimes;
  return (
    <DatePicker
      businessDates={screeningDates.map((date) => date.businessDate)}
      selectedBusinessDate={businessDate}
      onDateClicked={(date) => setSelected({ businessDate: date, isExternal: false })}
      dateFormat={displayText.datePickerDateFormat}
      todayDateFormat={displayText.datePickerTodayDateFormat}
      dateExternallyClicked={selected.isExternal}
    >
      {showtimes}
    </DatePicker>
  );
});
ShowtimesByDate.displayName = "ShowtimesByDate";
