/*
 * Example pickers by title, drawn from one set of showtimes with small changes of props. Each goes
 * through Example, which puts the defaults first, then the common films and cinemas, then the
 * changes. The records are stored when the module is loaded, before any example is drawn.
 */
import { UlkRootContext, useUlkContext } from "../../../frame/useUlkContext.ts";
import { createExampleShowtime, storeExampleRecords } from "../exampleShowtimes.ts";
import { showtimePickerDefaults } from "./ShowtimePicker.defaults.ts";
import { ShowtimePicker } from "./ShowtimePicker.tsx";
import type { ShowtimePickerProps } from "./ShowtimePickerContext.ts";

storeExampleRecords();

/**
 * Covers the cases that the buttons differ in: several attributes, a sold-out showtime at 18:00,
 * and starts out of order for "tower" (19:00 before 16:00), with one on the next day for grouping
 * by date. The cinema "schauburg" has none, so it shows how an empty cinema looks.
 */
const showtimes = [
  createExampleShowtime({ startsAt: "2026-12-22T13:15:00Z", attributeIds: ["ov"] }),
  createExampleShowtime({ startsAt: "2026-12-22T15:45:00Z", attributeIds: ["ad"] }),
  createExampleShowtime({ startsAt: "2026-12-22T16:30:00Z", attributeIds: ["ov", "dome"] }),
  createExampleShowtime({ startsAt: "2026-12-22T18:30:00Z", attributeIds: ["ov", "ad"] }),
  createExampleShowtime({ startsAt: "2026-12-22T21:05:00Z", attributeIds: ["premiere"] }),
  ...["14:00", "17:00", "18:00"].map((time) =>
    createExampleShowtime({
      siteId: "kurhaus",
      startsAt: `2026-12-22T${time}:00Z`,
      attributeIds: time === "17:00" ? ["ad", "ov"] : ["ad"],
      isSoldOut: time === "18:00",
    }),
  ),
  ...["2026-12-22T19:00:00Z", "2026-12-22T16:00:00Z", "2026-12-23T19:00:00Z"].map((startsAt) =>
    createExampleShowtime({ filmId: "tower", startsAt }),
  ),
];

const { config } = showtimePickerDefaults;
type Config = ShowtimePickerProps["config"];
/**
 * Only the config may be given in part. Other props, such as displayText, replace the default as a
 * whole, which is why "No cinemas" spreads the default texts first.
 */
type ExampleProps = Partial<Omit<ShowtimePickerProps, "config">> & { config?: Partial<Config> };

/**
 * The config is merged at its top level only: a group such as filmDetails replaces the default
 * group entirely. The remaining props are spread last and win over those set here.
 */
const Example = ({ config: changes, ...props }: ExampleProps) => {
  const context = useUlkContext();
  // Changes the surrounding context for the example alone, so that the watchlist buttons can be
  // seen.
  const film = { ...context.config.film, showWatchlistButtons: true };
  return (
    <UlkRootContext value={{ ...context, config: { ...context.config, film } }}>
      <ShowtimePicker
        {...showtimePickerDefaults}
        config={{ ...config, ...changes }}
        showtimes={showtimes}
        filmIds={["ferry"]}
        siteIds={["hafenspeicher", "kurhaus", "schauburg"]}
        filmsLoadingState="Success"
        {...props}
      />
    </UlkRootContext>
  );
};

/**
 * Keeps the media type and heading level by spreading the group, as the merge in Example would
 * drop them.
 */
const withoutFilm = {
  filmDetails: { ...config.filmDetails, show: false },
  filmActionLink: { show: false },
};
const withoutSite = { siteDetails: { show: false } };
export const showtimePickerExamples = {
  "A film at three cinemas": <Example config={withoutFilm} />,
  "Films of a cinema": (
    <Example config={withoutSite} filmIds={["ferry", "tower"]} siteIds={["hafenspeicher"]} />
  ),
  "By date": (
    <Example
      config={{ ...withoutSite, filmDetails: { ...config.filmDetails, headingLevel: "h3" } }}
      groupShowtimesByDate
      filmIds={["tower"]}
      siteIds={["hafenspeicher"]}
    />
  ),
  Loading: <Example filmsLoadingState="Loading" siteIds={["hafenspeicher"]} />,
  "No cinemas": (
    <Example
      config={{ actionButton: { show: true, showOnMessage: true } }}
      displayText={{ ...showtimePickerDefaults.displayText, actionButtonLabel: "Add cinemas" }}
      invalidStateMessage={{ messageType: "NoCinemasSelected" }}
    />
  ),
  "No showtimes for the filter": (
    <Example
      config={{ filter: { filterId: "showtimes" } }}
      invalidStateMessage={{ messageType: "NoShowtimesForFilter" }}
    />
  ),
};
