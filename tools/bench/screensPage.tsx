// The page that `screens.ts` opens: what it draws, and how it measures.
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { runInAction } from "mobx";
import { storeBrowsingRecords } from "../../packages/ulk-domain/src/browsing/browsing.fixture.ts";
import { buildFilmFilter, setFilterValue } from "../../packages/ulk-domain/src/filters/index.ts";
import { cdnClient } from "../../packages/ulk-domain/src/media/index.ts";
import { createLoadable } from "../../packages/ulk-domain/src/stores/loadable.ts";
import { stores } from "../../packages/ulk-domain/src/stores/stores.ts";
import { DisplayText } from "../../packages/ulk-ui/src/basics/display-text/DisplayText.tsx";
import { WexelFilmListComponent } from "../../packages/ulk-ui/src/browsing/films/list/FilmList.tsx";
import { WexelSingleFilterComponent } from "../../packages/ulk-ui/src/browsing/filters/single/SingleFilter.tsx";
import {
  createExampleShowtime,
  storeExampleRecords,
} from "../../packages/ulk-ui/src/browsing/showtimes/exampleShowtimes.ts";
import { showtimePickerDefaults } from "../../packages/ulk-ui/src/browsing/showtimes/picker/ShowtimePicker.defaults.ts";
import { ShowtimePicker } from "../../packages/ulk-ui/src/browsing/showtimes/picker/ShowtimePicker.tsx";
import {
  exampleFilms,
  getExampleAvailability,
} from "../../packages/ulk-ui/src/browsing/films/exampleFilms.ts";
import { exampleSites } from "../../packages/ulk-ui/src/browsing/sites/exampleSites.ts";
import { LoadedSiteList } from "../../packages/ulk-ui/src/browsing/sites/list/LoadedSiteList.tsx";
import { siteListDefaults } from "../../packages/ulk-ui/src/browsing/sites/list/SiteList.defaults.ts";
import {
  RovingFocusGroup,
  useRovingFocusItem,
} from "../../packages/ulk-ui/src/frame/roving-focus/RovingFocusGroup.tsx";
import { WexelUlkContextComponent } from "../../packages/ulk-ui/src/root/WexelUlkContextComponent.ts";
import { time } from "./measure.ts";

const root = createRoot(document.body.appendChild(document.createElement("div")));
const draw = (content: React.ReactElement | null) =>
  flushSync(() =>
    root.render(
      <WexelUlkContextComponent excludeDomainConfig>{content ?? <br />}</WexelUlkContextComponent>,
    ),
  );

const Seat = ({ index }: { index: number }) => (
  <button
    {...useRovingFocusItem()}
    style={{ position: "absolute", left: (index % 40) * 24, top: Math.floor(index / 40) * 24 }}
  >
    {index}
  </button>
);

const drawSeats = () =>
  draw(
    <RovingFocusGroup>
      {Array.from({ length: 800 }, (_, index) => (
        <Seat key={index} index={index} />
      ))}
    </RovingFocusGroup>,
  );

/** In milliseconds, from a key press until the page has been drawn again. */
const timeKey = (key: string) =>
  new Promise<number>((resolve) => {
    const start = performance.now();
    document.activeElement?.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true }));
    // The element that Tab leads to changes in a timer.
    setTimeout(() => {
      document.body.getBoundingClientRect();
      resolve(performance.now() - start);
    });
  });

const houses = ["Schauburg", "Lichtspielhaus", "Hafenspeicher", "Zeche Auguste", "Filmpalast"];
const towns = ["Altwarder", "Brunsbrook", "Dornumsand", "Eversand", "Fahrenhorn"];
const cinemas = Array.from({ length: 500 }, (_, index) => {
  const [house = "", town = ""] = [houses[index % 5], towns[Math.floor(index / 5) % 5]];
  const text = (words: string) => ({ text: words, translations: [] });
  return {
    ...exampleSites[0],
    id: String(index),
    name: text(`${house} ${town} ${index}`),
    contactDetails: {
      phoneNumbers: [],
      addressV2: { line1: text(`Strandpromenade ${index}`), line2: text(`25001 ${town}`) },
    },
  };
});

const drawCinemas = () =>
  draw(
    <LoadedSiteList
      {...siteListDefaults}
      config={{ ...siteListDefaults.config, enableSiteSelection: true }}
      sites={cinemas}
    />,
  );

/** In milliseconds, until the matching cinemas are drawn. The next key waits for them. */
const timeSearch = async (term: string) => {
  await new Promise((resolve) => requestIdleCallback(resolve));
  return new Promise<number>((resolve) => {
    const input = document.querySelector<HTMLInputElement>("[type='search']")!;
    const start = performance.now();
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(input, term);
    input.dispatchEvent(new InputEvent("input", { bubbles: true }));
    setTimeout(() => {
      document.body.getBoundingClientRect();
      resolve(performance.now() - start);
    });
  });
};

cdnClient.update({ wexel: { url: "/media" } });
storeExampleRecords();
const { config } = showtimePickerDefaults;
const onlyTimes = { ...config, filmDetails: { ...config.filmDetails, show: false } };
const siteIds = exampleSites.map(({ id }) => id);
const filmIds = Object.values(exampleFilms).map(({ id }) => id);

/** The showtimes of another day each time, eight for each film and cinema. */
const timeDay = (of: { filmIds: string[]; siteIds: string[] }, pickerConfig = config) =>
  time((index) => {
    const date = `2026-12-${String(index + 1).padStart(2, "0")}`;
    const showtimes = of.filmIds.flatMap((filmId) =>
      of.siteIds.flatMap((siteId) =>
        Array.from({ length: 8 }, (_, hour) =>
          createExampleShowtime({
            filmId,
            siteId,
            startsAt: `${date}T${hour + 10}:30:00Z`,
            attributeIds: hour % 2 ? ["ov", "ad"] : ["ad", "dome"],
          }),
        ),
      ),
    );
    draw(
      <ShowtimePicker
        {...showtimePickerDefaults}
        {...of}
        config={pickerConfig}
        showtimes={showtimes}
        filmsLoadingState="Success"
      />,
    );
    document.body.getBoundingClientRect();
  });

const categories = ["NowShowing", "ComingSoon"] as const;
const filter = { filterId: "films" };
const byCategory = { filter: "category", displayMode: "PrimaryTab", showAllOption: false } as const;

/** The films of another category each time, half of 150. */
const timeFilter = async () => {
  const films = Array.from({ length: 150 }, (_, index) => ({
    ...exampleFilms.ferry,
    id: `film-${index}`,
  }));
  const filmAvailabilities = films.map(({ id }, index) =>
    getExampleAvailability(id, [categories[index % 2]!]),
  );
  storeBrowsingRecords({ films, filmAvailabilities });
  runInAction(() => {
    stores.browsing.data.allFilmAvailabilities = createLoadable<void>(undefined, 30);
  });
  buildFilmFilter(filter.filterId, films);
  draw(
    <>
      <WexelSingleFilterComponent {...filter} config={byCategory} />
      <WexelFilmListComponent config={{ filter }} />
    </>,
  );
  while (!document.querySelector(".wx-film-list-film"))
    await new Promise((resolve) => requestIdleCallback(resolve));
  return time((index) => {
    const value = categories[(index + 1) % 2]!;
    flushSync(() =>
      setFilterValue({ id: "films", type: "Film", key: "category", value, selected: true }),
    );
    document.body.getBoundingClientRect();
  });
};

const lines = Array.from({ length: 500 }, (_, index) => ({
  startsAt: Date.UTC(2026, 4, 1) + index * 3_600_000,
  price: 7.5 + index,
}));
const template = "${startsAt|d|ddd D MMM} at ${startsAt|d|h:mm a} for ${price|c}";
const drawLines = (getLabel: (index: number) => string) => {
  draw(null);
  draw(
    <>
      {lines.map((line, index) => (
        <DisplayText key={line.startsAt} label={getLabel(index)} templateParameters={line} />
      ))}
    </>,
  );
};

const bench = {
  drawSeats,
  timeKey,
  drawCinemas,
  timeSearch,
  timeFilmDay: () => timeDay({ filmIds: ["ferry"], siteIds }, onlyTimes),
  timeFilter,
  timeSiteDay: () => timeDay({ filmIds, siteIds: ["schauburg"] }),
  /** Milliseconds for lines that are filled, and for the same ones with fixed texts. */
  timeLines: () => {
    drawLines(() => template);
    const texts = [...document.querySelectorAll(".wx-display-text")].map((one) => one.textContent);
    const filled = time(() => drawLines(() => template));
    return { filled, fixed: time(() => drawLines((index) => texts[index] ?? "")) };
  },
};
export type ScreenBench = typeof bench;
Object.assign(window, { bench });
