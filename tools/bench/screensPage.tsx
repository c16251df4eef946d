// The page that `screens.ts` opens: what it draws, and how it measures.
import { useState } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { runInAction } from "mobx";
import { storeBrowsingRecords } from "../../packages/ulk-domain/src/browsing/browsing.fixture.ts";
import type { SeatMapData } from "../../packages/ulk-domain/src/seats/index.ts";
import { buildFilmFilter, setFilterValue } from "../../packages/ulk-domain/src/filters/index.ts";
import { cdnClient } from "../../packages/ulk-domain/src/media/index.ts";
import type { Reward } from "../../packages/ulk-domain/src/sales-api/contract/rewards.ts";
import { createLoadable } from "../../packages/ulk-domain/src/stores/loadable.ts";
import { storeLoyaltyMasterData } from "../../packages/ulk-domain/src/member/session/index.ts";
import { stores } from "../../packages/ulk-domain/src/stores/stores.ts";
import { IconSpriteSheet } from "../../packages/ulk-ui/src/basics/icon-sprite/IconSpriteSheet.tsx";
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
import { createExampleRecord } from "../../packages/ulk-ui/src/completed-orders/exampleRecord.ts";
import {
  showStoredCompletedOrder,
  WexelCompletedOrderComponent,
  WexelCompletedOrderContextComponent,
} from "../../packages/ulk-ui/src/completed-orders/index.ts";
import { onlineManager, queryClient } from "../../packages/ulk-ui/src/frame/queries/index.ts";
import {
  MemberSignUpFormFieldName,
  WexelMemberRewardListComponent,
  WexelMemberSignUpFormComponent,
  WexelMemberSignUpFormCustomPreferencesSectionComponent,
  WexelMemberSignUpFormFieldComponent,
} from "../../packages/ulk-ui/src/member/index.ts";
import { storeLargeMenu } from "../../packages/ulk-ui/src/order/items/exampleMenu.ts";
import { ItemPicker } from "../../packages/ulk-ui/src/order/items/picker/ItemPicker.tsx";
import { itemPickerDefaults } from "../../packages/ulk-ui/src/order/items/picker/itemPickerDefaults.ts";
import { createLargeHall } from "../../packages/ulk-ui/src/order/seats/picker/exampleHalls.ts";
import { seatPickerDefaults } from "../../packages/ulk-ui/src/order/seats/picker/SeatPicker.defaults.ts";
import { SeatPicker } from "../../packages/ulk-ui/src/order/seats/picker/SeatPicker.tsx";
import { ZoomController } from "../../packages/ulk-ui/src/order/seats/viewport/ZoomController.tsx";
import {
  ExampleTicketPicker,
  storeManyTickets,
} from "../../packages/ulk-ui/src/order/tickets/exampleTickets.tsx";
import { WexelUlkContextComponent } from "../../packages/ulk-ui/src/root/WexelUlkContextComponent.ts";
import { median, runs, time } from "./measure.ts";

/**
 * Draws single screens of a cinema's ticket sale with made-up data and times them in the browser,
 * through an object put on `window`. `draw` renders into one root, replacing what was there, and
 * `timePicture`, `timeChange` or `time` measures around it. Some functions act on what is on the
 * page already: `timeTap` needs `drawHall` before it, `timeStepper` needs `drawTickets`, and
 * `timeSearch` needs `drawCinemas`. The screens share the domain stores, into which example
 * records go as the module loads.
 */
const root = createRoot(document.body.appendChild(document.createElement("div")));
// The icons have a root of their own, so that they stay on the page while `draw` replaces the
// content of the other one.
createRoot(document.body.appendChild(document.createElement("div"))).render(<IconSpriteSheet />);
/**
 * `flushSync` makes React commit before `draw` returns; without it, rendering could come after a
 * timed action has ended. `null` leaves a lone `br`, which takes the last screen off the page.
 */
const draw = (content: React.ReactElement | null) =>
  flushSync(() =>
    root.render(
      <WexelUlkContextComponent excludeDomainConfig>{content ?? <br />}</WexelUlkContextComponent>,
    ),
  );

/** In milliseconds, until the browser has painted what the action changed. */
const timePicture = (act: () => void) =>
  new Promise<number>((resolve) => {
    const start = performance.now();
    act();
    // The frame callback runs just before the browser paints, and the timer set in it fires
    // afterwards. Stopping the clock in the callback itself would leave layout and painting out.
    requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
  });

const hues = ["teal", "tan", "silver"];

/** What the hall is compared with: as many elements, but only a colour each. */
const Boxes = () => (
  <ul>
    {Array.from({ length: 800 }, (_, index) => (
      <li
        key={index}
        style={{ float: "left", width: 16, height: 16, background: hues[index % hues.length] }}
      />
    ))}
  </ul>
);

/**
 * The picker gets its selection as a prop, so something has to hold it. A tap reports the seats
 * through the event, the state takes their ids, and the picker is drawn again: `timeTap` measures
 * this whole round.
 */
const HallWithChoice = ({ data }: { data: SeatMapData }) => {
  const [selectedSeatIds, setSelectedSeatIds] = useState<readonly string[]>([]);
  const events = {
    onSelectedSeatsChanged: (seats: readonly { id: string }[]) =>
      setSelectedSeatIds(seats.map(({ id }) => id)),
  };
  return <SeatPicker {...{ ...seatPickerDefaults, data, selectedSeatIds, events }} />;
};

/** The first draw of 800 seats in 8 areas, and of 800 boxes. */
const timeHall = async () => {
  const times = { hall: [] as number[], boxes: [] as number[] };
  for (const _ of runs) {
    // A new hall each time, of which nothing is cached.
    const data = createLargeHall();
    // Both are drawn in each run, one after the other, so that a machine which slows down for a
    // while affects both figures.
    for (const [name, content] of [
      ["hall", <HallWithChoice key="hall" data={data} />],
      ["boxes", <Boxes key="boxes" />],
    ] as const) {
      // Taking the last screen away makes the next draw a mount from nothing, and waiting for the
      // paint keeps the removal out of the figure.
      await timePicture(() => draw(null));
      times[name].push(await timePicture(() => draw(content)));
    }
  }
  return { hall: median(times.hall), boxes: median(times.boxes) };
};

const drawHall = () => draw(<HallWithChoice data={createLargeHall()} />);
/**
 * Resolves even if no seat has this id: the click is skipped then, and the figure is just the wait
 * for a frame.
 */
const timeTap = (seatId: string) =>
  timePicture(() => document.querySelector<HTMLElement>(`[data-seat="${seatId}"]`)?.click());
const drawBox = () =>
  draw(
    <ZoomController
      contentDimensions={{ width: 921, height: 1000 }}
      showZoomButtons={false}
      showPanButtons={false}
      zoomButtonsPosition="Auto"
    />,
  );

/** Counts frames, and changes to the page beside the movement itself, until it is called. */
const watchFrames = () => {
  let [frames, isWatching] = [0, true];
  const count = () => {
    frames += 1;
    if (isWatching) requestAnimationFrame(count);
  };
  requestAnimationFrame(count);
  const changes: string[] = [];
  const observer = new MutationObserver((records) => {
    for (const { target, attributeName } of records) {
      const element = target as Element;
      // A style change counts as movement on any element. Other changes count as movement only on
      // the viewport or the row labels themselves, not on what is inside them.
      const isMovement =
        attributeName === "style" || element.matches("[class*='viewport'], [class*='row-labels']");
      // For added or removed children `attributeName` is null, so their entry is the parent's
      // class followed by `null`.
      if (!isMovement && !element.closest(".wx-zoom-controller-buttons"))
        changes.push(`${element.className} ${attributeName}`);
    }
  });
  observer.observe(document.body, { subtree: true, childList: true, attributes: true });
  stopWatching = () => {
    isWatching = false;
    observer.disconnect();
    return { frames, changes };
  };
};
let stopWatching = () => ({ frames: 0, changes: [] as string[] });

/** In milliseconds, until the page has been drawn again, with what changes in a timer. */
const timeChange = (act: () => void) =>
  new Promise<number>((resolve) => {
    const start = performance.now();
    act();
    // Timers with the same delay fire in the order they were set, so what the action puts into a
    // timer without a delay is done before this one runs.
    setTimeout(() => {
      // Reading a size forces styles and layout to be computed now. Unlike `timePicture`, this
      // leaves out painting and the wait for a frame.
      document.body.getBoundingClientRect();
      resolve(performance.now() - start);
    });
  });

/**
 * The event must bubble, as React listens at its root. One made by a script doesn't set off the
 * browser's own action for the key, so the page's handlers and what they redraw make the figure.
 */
const timeKey = (key: string) =>
  timeChange(() =>
    document.activeElement?.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true })),
  );

/** A menu with 250 items on 12 pages, with what its items refer to. */
const timeMenu = async () => {
  const times: number[] = [];
  for (const _ of runs) {
    // `storeLargeMenu` is called within the timed action below, so filling the store counts
    // together with drawing the items.
    await timePicture(() => draw(null));
    times.push(
      await timePicture(() =>
        draw(<ItemPicker {...itemPickerDefaults} itemProfilePages={storeLargeMenu(12, 250)} />),
      ),
    );
  }
  return median(times);
};

const timeAdding = () =>
  timePicture(() =>
    document.querySelector<HTMLElement>(".wx-item-modal-footer__action-button")?.click(),
  );

const drawTickets = () => draw(<ExampleTicketPicker tickets={storeManyTickets(40)} />);

/** Presses a button of a ticket's stepper. */
const timeStepper = (index: number, button: "plus" | "minus") =>
  timePicture(() =>
    document.querySelectorAll<HTMLElement>(`.wx-number-input__button--${button}`)[index]?.click(),
  );

const houses = ["Schauburg", "Lichtspielhaus", "Hafenspeicher", "Zeche Auguste", "Filmpalast"];
const towns = ["Altwarder", "Brunsbrook", "Dornumsand", "Eversand", "Fahrenhorn"];
/**
 * House and town repeat after 25 cinemas, so the number at the end makes a name unique. Index 7
 * takes house 2 and town 1: Hafenspeicher Brunsbrook 7. Index 32 differs from it in the number
 * alone.
 */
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
  return timeChange(() => {
    const input = document.querySelector<HTMLInputElement>("[type='search']")!;
    // React puts its own `value` setter on the input to remember what it has seen, and ignores an
    // input event whose value it knows. The prototype's setter goes past that, so the event is
    // taken for typing.
    Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(input, term);
    input.dispatchEvent(new InputEvent("input", { bubbles: true }));
  });
};

/** All rewards of a member who has 300. */
const timeRewards = async () => {
  const ids = Array.from({ length: 300 }, (_, index) => `reward ${index}`);
  const text = (words: string) => ({ text: words, translations: [] });
  // One action, so that observers react once to the finished state and not to each of the 300
  // entries. Expiry moves on by an hour per reward: `reward 24` ends a day from now.
  runInAction(() => {
    const { data } = stores.loyaltyTemporary;
    data.isMemberSignedIn = true;
    data.memberRewards = createLoadable(
      ids.map((rewardId, index) => ({
        rewardId,
        instanceNumber: index + 1,
        expiresAt: new Date(Date.now() + index * 3_600_000).toISOString(),
        availableQuantity: { isUnlimited: false, value: 3 },
      })),
      30,
    );
    for (const id of ids)
      data.rewardsById.set(
        id,
        createLoadable<Reward>(
          { id, name: text(id), description: text(id), type: "Custom", restrictions: [] },
          30,
        ),
      );
  });
  const times: number[] = [];
  for (const _ of runs) {
    await timePicture(() => draw(null));
    times.push(await timePicture(() => draw(<WexelMemberRewardListComponent />)));
    // An empty list would be drawn quickly and look like a good figure, so it counts as a failure.
    if (!document.querySelector(".wx-member-reward-list-reward__name"))
      throw new Error("There is no reward.");
  }
  runInAction(() => stores.loyaltyTemporary.reset());
  return median(times);
};

/** A chain with many cinemas that asks its members for everything, and much of its own. */
const storeLargeMemberProgramme = () => {
  const listOf = (count: number, name: string) =>
    Array.from({ length: count }, (_, index) => ({
      id: String(index),
      name: { text: `${name} ${index}`, translations: [] },
    }));
  // Ten questions with twenty answers each make 200 options. Their ids are numbers, while `listOf`
  // gives strings, so both are converted here.
  const customPreferences = listOf(10, "Question").map(({ name }, index) => ({
    id: index,
    name,
    options: listOf(20, "Answer").map((option) => ({ ...option, id: Number(option.id) })),
    optionQuantityLimit: { isUnlimited: false, maximum: 3 },
  }));
  storeLoyaltyMasterData({
    clubs: [],
    customPreferences,
    educationLevels: [],
    genres: listOf(30, "Genre"),
    interests: [],
    interestContactMethods: [],
    occupations: [],
    sites: cinemas.slice(0, 300),
  });
};

const drawSignUpForm = () => {
  storeLargeMemberProgramme();
  // What is left in `fields` becomes one plain field each. The preferences are taken out because
  // they get a section of their own below, and the captcha so that it isn't drawn.
  const { CustomPreferences, Captcha: _, ...fields } = MemberSignUpFormFieldName;
  draw(
    <WexelMemberSignUpFormComponent clubId={1}>
      {Object.values(fields).map((name) => (
        <WexelMemberSignUpFormFieldComponent key={name} name={name} />
      ))}
      <WexelMemberSignUpFormCustomPreferencesSectionComponent name={CustomPreferences} />
    </WexelMemberSignUpFormComponent>,
  );
};

/** Into the field with the focus. */
const timeTyping = async (text: string) => {
  await new Promise((resolve) => requestIdleCallback(resolve));
  // `execCommand` inserts at the caret and fires an input event as typing does, so the setter used
  // in `timeSearch` isn't needed. A field must have the focus before.
  return timeChange(() => document.execCommand("insertText", false, text));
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
    // Run 0 gives 2026-12-01 and run 1 gives 2026-12-02, so a run can't reuse the showtimes of the
    // one before.
    const date = `2026-12-${String(index + 1).padStart(2, "0")}`;
    // Eight starts from 10:30 to 17:30 for each pair, so two films in three cinemas would make 48.
    // Making them is part of the figure.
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
  // Films with an even index are showing now and the others are coming soon, 75 each, so a change
  // of category swaps the whole list.
  const filmAvailabilities = films.map(({ id }, index) =>
    getExampleAvailability(id, [categories[index % 2]!]),
  );
  storeBrowsingRecords({ films, filmAvailabilities });
  runInAction(() => {
    stores.browsing.data.allFilmAvailabilities = createLoadable(
      films.map(({ id }) => id),
      30,
    );
  });
  buildFilmFilter(filter.filterId, films);
  draw(
    <>
      <WexelSingleFilterComponent {...filter} config={byCategory} />
      <WexelFilmListComponent config={{ filter }} />
    </>,
  );
  // The list may not be there right after the draw. Timing starts once a film is, so its first
  // drawing isn't counted.
  while (!document.querySelector(".wx-film-list-film"))
    await new Promise((resolve) => requestIdleCallback(resolve));
  return time((index) => {
    // Run 0 chooses ComingSoon and run 1 NowShowing. Choosing the same one twice in a row would
    // leave nothing to redraw.
    const value = categories[(index + 1) % 2]!;
    flushSync(() =>
      setFilterValue({ id: "films", type: "Film", key: "category", value, selected: true }),
    );
    document.body.getBoundingClientRect();
  });
};

const orders = Array.from({ length: 30 }, (_, index) => ({
  record: createExampleRecord({ order: { id: `order ${index}` }, childOrders: [{}, {}, {}] }),
  asOf: 1,
}));

/** One of thirty tickets on the phone, without a network. */
const timeTicket = async () => {
  onlineManager.setOnline(false);
  const times: number[] = [];
  for (const run of runs) {
    // Empties the query cache, so that a run doesn't profit from what the one before left there.
    queryClient.clear();
    await timePicture(() => draw(null));
    const duration = await timePicture(() => {
      showStoredCompletedOrder(orders, `order ${run}`);
      draw(
        <WexelCompletedOrderContextComponent orderId={`order ${run}`}>
          <WexelCompletedOrderComponent />
        </WexelCompletedOrderContextComponent>,
      );
    });
    if (!document.querySelector(".wx-completed-order-barcode svg"))
      throw new Error("There is no barcode.");
    times.push(duration);
  }
  return median(times);
};

const lines = Array.from({ length: 500 }, (_, index) => ({
  startsAt: Date.UTC(2026, 4, 1) + index * 3_600_000,
  price: 7.5 + index,
}));
/**
 * In plain quotes, so the placeholders stay in the text for `DisplayText` to fill, by the names of
 * a line's fields.
 */
const template = "${startsAt|d|ddd D MMM} at ${startsAt|d|h:mm a} for ${price|c}";
const drawLines = (getLabel: (index: number) => string) => {
  // Without this, React would update the 500 elements in place, and with equal texts there would
  // be hardly anything to do.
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
  timeMenu,
  timeAdding,
  drawTickets,
  timeStepper,
  timeHall,
  drawHall,
  timeTap,
  timeKey,
  drawBox,
  watchFrames,
  // Wrapped, since `watchFrames` replaces the variable: the bare function would stay the one from
  // when the page loaded.
  stopWatching: () => stopWatching(),
  drawCinemas,
  timeRewards,
  drawSignUpForm,
  timeTyping,
  timeSearch,
  timeTicket,
  timeFilmDay: () => timeDay({ filmIds: ["ferry"], siteIds }, onlyTimes),
  timeFilter,
  timeSiteDay: () => timeDay({ filmIds, siteIds: ["schauburg"] }),
  /** Milliseconds for lines that are filled, and for the same ones with fixed texts. */
  timeLines: () => {
    // Draws once to get at the filled texts. The same components then show those as fixed labels,
    // so the two figures differ by the work of filling.
    drawLines(() => template);
    const texts = [...document.querySelectorAll(".wx-display-text")].map((one) => one.textContent);
    const filled = time(() => drawLines(() => template));
    return { filled, fixed: time(() => drawLines((index) => texts[index] ?? "")) };
  },
};
export type ScreenBench = typeof bench;
Object.assign(window, { bench });
