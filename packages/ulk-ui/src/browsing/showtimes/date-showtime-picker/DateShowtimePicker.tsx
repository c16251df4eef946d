/*
 * Loads what the picker needs before a day can be shown, and keeps the guest's choices while the
 * contents beneath change. Four loads run side by side, and if one fails, the failure message
 * takes the place of the whole. Once the days and the film availabilities are there,
 * ShowtimesByDate selects a day and draws it. The tapped date and the switch for all films are
 * held here, above the part that is mounted anew for other cinemas.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import {
  areFilmAvailabilitiesLoaded,
  createShowtimeQuery,
  getFilmScreeningDates,
  loadAllFilmAvailabilities,
  loadFenraFilmsForComponent,
  loadFilmScreeningDates,
  loadShowtimesForFirstBusinessDate,
} from "ulk-domain/browsing";
import { logger } from "ulk-domain/logger";
import { EntityType } from "ulk-domain/marketing-rules";
import type { ShowtimeQuery } from "ulk-domain/sales-api/contract";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { DatePickerSkeleton } from "../date-picker/DatePickerSkeleton.tsx";
import { ShowtimePicker } from "../picker/ShowtimePicker.tsx";
import type { ShowtimePickerMessageType } from "../picker/ShowtimePickerContext.ts";
import {
  dateShowtimePickerDefaults,
  dateShowtimePickerSchema,
} from "./DateShowtimePicker.defaults.ts";
import type { DateShowtimePickerProps } from "./DateShowtimePicker.defaults.ts";
import { ShowtimesByDate } from "./ShowtimesByDate.tsx";
import type { TappedDate } from "./ShowtimesByDate.tsx";

/** The days with screenings, what films are sorted and filtered by, and the first showtimes. */
const loadScreeningDates = (query: ShowtimeQuery, componentId?: string) =>
  Promise.all([
    loadFilmScreeningDates(query),
    // If the days are known, the selected one is loaded instead.
    getFilmScreeningDates(query) ?? loadShowtimesForFirstBusinessDate(query),
    loadFenraFilmsForComponent(EntityType.FilmShowtimePicker, componentId),
    loadAllFilmAvailabilities(),
  ]);

/** A strip of days, and the showtimes of the selected one. */
export const DateShowtimePicker = observer((props: DateShowtimePickerProps) => {
  const { filmIds, config } = props;
  const { componentId, filter, datePicker, allFilmsToggle } = config;
  // Stays when the cinemas change, unlike the date.
  const [showAllFilms, setShowAllFilms] = useState(!filmIds && allFilmsToggle.initialValue);
  // Settles which cinemas count: siteIds below is read from the query, not from the props.
  const query = createShowtimeQuery(filmIds, props.siteIds);
  // Other cinemas begin with the configured date.
  const choiceKey = JSON.stringify([query, filter]);
  // A tap is stored with the choice it was made for. After a change of cinemas the keys differ and
  // the tap is ignored, without an effect to clear it; if the former cinemas come back before
  // another tap, it counts again.
  const [tapped, setTapped] = useState<TappedDate & { choiceKey: string }>();

  // For the skeleton and the messages, which have no showtimes yet. Any filmIds and siteIds in the
  // props are replaced by lists that are surely set.
  const picker = { ...props, filmIds: filmIds ?? [], siteIds: query.siteIds, showtimes: [] };
  const drawMessage = (messageType: ShowtimePickerMessageType) => (
    <ShowtimePicker {...picker} filmsLoadingState="Success" invalidStateMessage={{ messageType }} />
  );
  // Without cinemas Loaded isn't drawn at all, so nothing is requested.
  return (
    <div className="wx-date-showtime-picker">
      {query.siteIds.length === 0 ? (
        drawMessage("NoCinemasSelected")
      ) : (
        <Loaded
          load={loadScreeningDates}
          args={[query, componentId]}
          data={areFilmAvailabilitiesLoaded() ? getFilmScreeningDates(query) : undefined}
          skeleton={
            <>
              {datePicker.show && <DatePickerSkeleton />}
              <ShowtimePicker {...picker} filmsLoadingState="Loading" />
            </>
          }
          empty={drawMessage("NoShowtimesAllDates")}
          failed={getFailedMessage(props, "wx-showtime-picker-message")}
          onError={(error) => logger.error("Showtime picker API error: ", error)}
        >
          {() => (
            <ShowtimesByDate
              key={choiceKey}
              {...props}
              query={query}
              showAllFilms={showAllFilms}
              setShowAllFilms={setShowAllFilms}
              tapped={tapped?.choiceKey === choiceKey ? tapped : undefined}
              onDateTapped={(date) => setTapped({ ...date, choiceKey })}
            />
          )}
        </Loaded>
      )}
    </div>
  );
});
DateShowtimePicker.displayName = "DateShowtimePicker";

/**
 * What pages use: the defaults fill in the texts and settings, so a page may give no props at all.
 */
export const WexelDateShowtimePickerComponent = publicComponent(
  DateShowtimePicker,
  dateShowtimePickerDefaults,
  dateShowtimePickerSchema,
);
