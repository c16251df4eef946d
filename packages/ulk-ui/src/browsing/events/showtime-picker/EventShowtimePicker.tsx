/*
 * Shows an event's showtimes at one cinema by wrapping the general ShowtimePicker. Without a
 * siteId it just renders the message that asks for a cinema. With one, Loaded runs
 * loadEventShowtimes while the picker shows its loading state, and LoadedEventShowtimes then reads
 * the showtimes from the domain store, applies the filter and works out the films. Both components
 * are observers, so changes in the store reach them without data being handed on by the loader.
 */
import { observer } from "mobx-react-lite";
import {
  areEventShowtimesFromToday,
  areFilmAvailabilitiesLoaded,
  loadAllFilmAvailabilities,
  loadEventShowtimesForSite,
  loadFenraFilmsForComponent,
} from "ulk-domain/browsing";
import { getEventShowtimesForSite } from "ulk-domain/filters";
import { logger } from "ulk-domain/logger";
import { EntityType } from "ulk-domain/marketing-rules";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { getNoFilmsMessage } from "../../showtimes/picker/getNoFilmsMessage.ts";
import { noShowtimes } from "../../showtimes/picker/noShowtimes.ts";
import { ShowtimePicker } from "../../showtimes/picker/ShowtimePicker.tsx";
import type { ShowtimePickerProps } from "../../showtimes/picker/ShowtimePickerContext.ts";
import { useShowtimeFilter } from "../../showtimes/picker/useShowtimeFilter.ts";
import {
  eventShowtimePickerDefaults,
  eventShowtimePickerSchema,
} from "./EventShowtimePicker.defaults.ts";
import type { EventShowtimePickerProps } from "./EventShowtimePicker.defaults.ts";

/**
 * The loads run side by side, and one rejection rejects the whole: a failed film load counts as a
 * failure even when the showtimes have arrived.
 */
const loadEventShowtimes = (eventId: string, siteId: string, componentId?: string) =>
  Promise.all([
    loadEventShowtimesForSite(eventId, siteId),
    loadFenraFilmsForComponent(EntityType.FilmShowtimePicker, componentId),
    // They say which films are now showing, and so their order.
    loadAllFilmAvailabilities(),
  ]);

interface LoadedEventShowtimesProps {
  eventId: string;
  siteId: string;
  givenFilmIds?: readonly string[];
  /**
   * The loading state is left out because each place that draws the picker sets its own.
   */
  picker: Omit<ShowtimePickerProps, "filmsLoadingState">;
}

const LoadedEventShowtimes = observer((props: LoadedEventShowtimesProps) => {
  const { eventId, siteId, givenFilmIds, picker } = props;
  const { filter } = picker.config;
  // The filter is given the showtimes without any filter applied, so its input does not depend on
  // what is already selected. The next line reads those that the filter leaves.
  useShowtimeFilter(filter, getEventShowtimesForSite(eventId, siteId) ?? noShowtimes);
  const showtimes = getEventShowtimesForSite(eventId, siteId, filter?.filterId) ?? noShowtimes;
  // Given films win, even an empty list, since ?? falls back only on null or undefined. Otherwise
  // the ids come from the filtered showtimes, each once and in order of first appearance: a, b, a
  // becomes a, b. If no id is left either way, the picker gets the no-films message.
  const filmIds = givenFilmIds ?? [...new Set(showtimes.map(({ filmId }) => filmId))];
  return (
    <ShowtimePicker
      {...picker}
      filmIds={filmIds}
      showtimes={showtimes}
      filmsLoadingState="Success"
      invalidStateMessage={filmIds.length === 0 ? getNoFilmsMessage(picker.config) : undefined}
    />
  );
});
LoadedEventShowtimes.displayName = "LoadedEventShowtimes";

/** The showtimes of an event at one cinema, by date. */
export const EventShowtimePicker = observer((props: EventShowtimePickerProps) => {
  const { eventId, siteId, filmIds, ...settings } = props;
  // The base for every use of the picker below. What follows the spread overrides the settings,
  // and siteDetails is fixed here because the schema offers no such setting. The empty showtimes,
  // and filmIds where none are given, only hold the place until LoadedEventShowtimes passes its
  // own.
  const picker = {
    ...settings,
    config: { ...settings.config, siteDetails: { show: false } },
    filmIds: filmIds ?? [],
    siteIds: siteId ? [siteId] : [],
    showtimes: noShowtimes,
    groupShowtimesByDate: true,
  };
  // Showtimes that areEventShowtimesFromToday turns down are withheld from Loaded just like
  // missing ones, and so are showtimes whose film availabilities have not arrived yet.
  return (
    <div className="wx-event-showtime-picker">
      {siteId ? (
        <Loaded
          load={loadEventShowtimes}
          args={[eventId, siteId, settings.config.componentId]}
          data={
            areFilmAvailabilitiesLoaded() && areEventShowtimesFromToday(eventId, siteId)
              ? getEventShowtimesForSite(eventId, siteId)
              : undefined
          }
          loading={<ShowtimePicker {...picker} filmsLoadingState="Loading" />}
          failed={getFailedMessage(props, "wx-showtime-picker-message")}
          onError={(error) => logger.error("Showtime picker API error: ", error)}
        >
          {() => (
            <LoadedEventShowtimes
              eventId={eventId}
              siteId={siteId}
              givenFilmIds={filmIds}
              picker={picker}
            />
          )}
        </Loaded>
      ) : (
        <ShowtimePicker
          {...picker}
          filmsLoadingState="Success"
          invalidStateMessage={{ messageType: "NoCinemasSelected" }}
        />
      )}
    </div>
  );
});
EventShowtimePicker.displayName = "EventShowtimePicker";

export const WexelEventShowtimePickerComponent = publicComponent(
  EventShowtimePicker,
  eventShowtimePickerDefaults,
  eventShowtimePickerSchema,
);
