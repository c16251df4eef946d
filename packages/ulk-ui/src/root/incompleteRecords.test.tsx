/*
 * Draws views on a demo chain while fields of its responses are null, and checks that a view loses
 * no entry but those that lack a required field. Each view is first drawn whole to count its
 * entries. Then the replaced `fetch` passes the JSON of GET requests to `spoil`, which sets
 * untried fields to null and notes them in `missing`, and the view is drawn again until a pass
 * finds nothing new to remove. `tried` is shared by all views, so a field is used up by the first
 * view that requests it.
 */
import { buyTickets, findShowtime, mira } from "demo-chain/server";
import { setSelectedSiteIds } from "ulk-domain/browsing";
import { signInMember } from "ulk-domain/member/session";
import { resetDomainStores } from "ulk-domain/stores";
import { setOrderSeats, toOrderSeat } from "ulk-domain/order/seats-and-tickets";
import { findSeatById, loadSeatLayoutForShowtime } from "ulk-domain/seats";
import type { ReactNode } from "react";
import { afterAll, expect, test, vi } from "vitest";
import { cleanup } from "vitest-browser-react";
import { WexelEventListComponent } from "../browsing/events/list/EventList.tsx";
import { WexelFilmContextComponent } from "../browsing/films/context/FilmContext.tsx";
import { FilmClassificationDescription } from "../browsing/films/details/FilmClassificationDescription.tsx";
import { WexelFilmRuntimeComponent } from "../browsing/films/details/FilmRuntime.tsx";
import { WexelFilmTitleComponent } from "../browsing/films/title/FilmTitle.tsx";
import { WexelFilmListComponent } from "../browsing/films/list/FilmList.tsx";
import { WexelDateShowtimePickerComponent } from "../browsing/showtimes/date-showtime-picker/DateShowtimePicker.tsx";
import { WexelSiteListComponent } from "../browsing/sites/list/SiteList.tsx";
import { WexelCompletedOrderContextComponent } from "../completed-orders/context/CompletedOrderContext.tsx";
import { WexelCompletedOrderComponent } from "../completed-orders/root/CompletedOrder.tsx";
import { queryClient } from "../frame/queries/index.ts";
import { WexelMemberCardComponent } from "../member/card/MemberCard.tsx";
import { WexelMemberContextComponent } from "../member/context/MemberContext.tsx";
import { WexelMemberRewardListComponent } from "../member/rewards/MemberRewardList.tsx";
import { WexelMemberTransactionListComponent } from "../member/transactions/MemberTransactionList.tsx";
import { WexelMemberFilmWatchlistComponent } from "../member/watchlist/MemberFilmWatchlist.tsx";
import { WexelStandardOrderContextComponent } from "../order/context/StandardOrderContext.tsx";
import { WexelTicketPickerComponent } from "../order/tickets/TicketPicker.tsx";
import { draw } from "./testing/draw.tsx";
import { startCinema } from "./testing/startCinema.ts";

/**
 * Has to come before the spy on `fetch`, and before anything that needs the chain's showtimes.
 */
const chain = await startCinema();

type Fields = Record<string, unknown>;
/**
 * Lists pass this too, so callers test for an array first.
 */
const isRecord = (value: unknown): value is Fields => typeof value === "object" && value !== null;

/** The names of all fields at any depth, without the positions in lists: "trailers.uri". */
const listFields = (value: unknown): string[] => {
  // Entries may have different fields, so their names are united: `[{ id: 1 }, { id: 2, uri: "a"
  // }]` gives "id" and "uri".
  if (Array.isArray(value)) return [...new Set(value.flatMap(listFields))];
  if (!isRecord(value)) return [];
  // A field comes before its own parts, so `{ trailers: [{ uri: "a" }] }` gives "trailers" and
  // then "trailers.uri". `spoil` therefore removes the whole before it tries the parts.
  return Object.entries(value).flatMap(([key, part]) => [
    key,
    ...listFields(part).map((field) => `${key}.${field}`),
  ]);
};

/**
 * Changes the record in place. A path that ends early, at a null or a plain value, changes
 * nothing.
 */
const setToNull = (value: unknown, [key = "", ...rest]: readonly string[]): void => {
  // A list uses up no step of the path: "trailers.uri" sets the address of every trailer in the
  // record to null.
  if (Array.isArray(value)) for (const entry of value) setToNull(entry, [key, ...rest]);
  else if (isRecord(value) && rest.length > 0) setToNull(value[key], rest);
  else if (isRecord(value)) value[key] = null;
};

/** All fields that were null once, each with its response and its kind of record. */
const tried = new Set<string>();
/** Those that are null in what is drawn now. */
let missing: string[] = [];

/** Sets fields that haven't been null yet to null: one in each entry of a list, or some of a record. */
const spoil = (operation: string, response: Fields) => {
  // The copy is shallow, so its records are still those of the response, and what is set to null
  // here reaches the view. Related records stand beside the main ones, each under its own kind.
  const parts = { ...response, ...(response.relatedData as Fields | undefined) };
  for (const [kind, part] of Object.entries(parts)) {
    if (kind === "relatedData") continue;
    const isList = Array.isArray(part);
    for (const record of isList ? part : [part]) {
      // Starts anew for each record. A list of ten films can thus lose ten different fields in one
      // pass, but each film only one, while a single record loses up to four.
      const chosen: string[] = [];
      for (const field of listFields(record)) {
        const name = `${operation} ${kind} ${field}`;
        // With "trailers" gone, "trailers.uri" can't be removed from the same record any more. It
        // stays untried for a later pass; otherwise it would count as tried without a view ever
        // having lacked it. The dot keeps fields apart that merely begin alike.
        const isGone = chosen.some((other) => field.startsWith(`${other}.`));
        if (isGone || tried.has(name) || chosen.length === (isList ? 1 : 4)) continue;
        chosen.push(field);
        tried.add(name);
        missing.push(name);
        setToNull(record, field.split("."));
      }
    }
  }
};

/**
 * Off while the order is bought and while a view's entries are counted, since both need whole
 * records.
 */
let isSpoiling = false;
let runningRequests = 0;
/**
 * Kept from before the spy, which would otherwise call itself without end.
 */
const send = globalThis.fetch;
vi.spyOn(globalThis, "fetch").mockImplementation(async (address, options) => {
  // `open` waits for this to be 0, so it is lowered in `finally`, also when a request fails.
  runningRequests++;
  try {
    const response = await send(address, options);
    const path = /ulkapi\/v1\/([^?]*)/.exec(address as string)?.[1];
    const isJson = response.headers.get("content-type")?.includes("json");
    // Has to be decided before the body is read, because a body can be read only once.
    if (!isSpoiling || !path || !isJson || options?.method !== "GET") return response;
    const body = (await response.json()) as Fields;
    // Each day's showtimes are of one kind.
    spoil(path.replace(/by-business-date.*/, "days"), body);
    // The first response is used up by now, so the view gets a new one with the same status and
    // headers.
    return Response.json(body, { status: response.status, headers: response.headers });
  } finally {
    runningRequests--;
  }
});

// What is missing is logged.
vi.spyOn(console, "error").mockReturnValue();
vi.spyOn(console, "warn").mockReturnValue();

const { showtime, freeSeats } = await findShowtime(chain);
/**
 * Takes the first two free seats, which is why the seat for the ticket picker below is the third.
 */
const orderId = await buyTickets(chain, showtime.id, freeSeats.slice(0, 2));

/**
 * A function, as is `chooseSeat`, because `open` resets the stores before every drawing and this
 * has to be repeated after it.
 */
const signIn = () => signInMember(mira);

const { areas } = await loadSeatLayoutForShowtime(showtime.id);
const seat = toOrderSeat(findSeatById(showtime.seatLayoutId, freeSeats[2]!)!, areas);
const chooseSeat = async () => setOrderSeats(showtime.id, [seat]);

interface View {
  name: string;
  content: ReactNode;
  prepare?: () => Promise<unknown>;
  /** Selects what is counted. */
  entries: string;
  /** The fields without which an entry can't be listed. */
  required?: RegExp;
}

/**
 * `required` is tested against names such as "films films title": the path of the request, the
 * kind of record and the field. A view without it may not lose any entry.
 */
const views: View[] = [
  {
    name: "films",
    content: <WexelFilmListComponent />,
    entries: ".wx-film-title__text",
    required: /^films films (id|title)/,
  },
  {
    name: "cinemas",
    content: <WexelSiteListComponent />,
    entries: ".wx-site-list-filtered-site__name",
    required: /^sites sites (id|name)/,
  },
  {
    name: "events",
    content: <WexelEventListComponent />,
    entries: "li",
    required: /^events events (id|name)/,
  },
  {
    name: "showtimes",
    content: <WexelDateShowtimePickerComponent />,
    entries: "time",
    required:
      /showtimes (id|filmId|siteId|schedule|isSoldOut)|films (id|title)|sites (id|name)|screen/,
  },
  {
    name: "a film",
    content: (
      <WexelFilmContextComponent filmId="ferry">
        <WexelFilmTitleComponent />
        <WexelFilmRuntimeComponent displayText={{ label: "Runtime" }} />
        <FilmClassificationDescription displayText={{ label: "Advice" }} />
      </WexelFilmContextComponent>
    ),
    entries: ".wx-film-title__text",
    required: /film (id|title)/,
  },
  {
    name: "a ticket",
    content: (
      <WexelCompletedOrderContextComponent orderId={orderId}>
        <WexelCompletedOrderComponent />
      </WexelCompletedOrderContextComponent>
    ),
    entries: "[role=img]",
    required: /order (id|booking|type)/,
  },
  {
    name: "tickets",
    prepare: chooseSeat,
    content: (
      <WexelStandardOrderContextComponent type="Showtime" showtimeId={showtime.id}>
        <WexelTicketPickerComponent />
      </WexelStandardOrderContextComponent>
    ),
    entries: ".wx-ticket-picker-table-body",
    required: /showtime (id|filmId|siteId|schedule|seatLayoutId)|site (id|name)|film (id|title)/,
  },
  {
    name: "a member card",
    prepare: signIn,
    content: (
      <WexelMemberContextComponent>
        <WexelMemberCardComponent />
      </WexelMemberContextComponent>
    ),
    entries: ".wx-member-card",
    required: /member cards/,
  },
  {
    name: "transactions",
    prepare: signIn,
    content: <WexelMemberTransactionListComponent />,
    entries: "tbody > tr",
  },
  {
    name: "rewards",
    prepare: signIn,
    content: <WexelMemberRewardListComponent />,
    entries: "li",
    required: /memberRewards rewardId|rewards id/,
  },
  {
    name: "a watchlist",
    prepare: signIn,
    content: <WexelMemberFilmWatchlistComponent />,
    entries: "li",
    required: /films (filmId|id|title)/,
  },
];

test.each(views)(
  "$name: a missing field costs no other entry",
  // It draws the view many times. After a timeout it would go on, and disturb the next attempt.
  { timeout: 300_000 },
  async ({ content, prepare, entries, required }) => {
    /** Without those that only hold the place while a view loads. */
    const count = () =>
      [...document.querySelectorAll(entries)].filter((entry) => !entry.closest("[aria-busy=true]"))
        .length;
    // Draws the view as if for the first time. The old one is removed before the stores and the
    // query cache are emptied, so that it can't react to that, and the empty cache makes the view
    // request its records again.
    const open = async () => {
      await cleanup();
      resetDomainStores();
      queryClient.clear();
      setSelectedSiteIds(["schauburg"]);
      // Emptied before `prepare`, so that fields lost in its requests count for this pass too.
      missing = [];
      await prepare?.();
      await draw(content);
      // Waits at least once, as a view may not have sent its first request yet, and goes on while
      // requests are running.
      do await new Promise((done) => setTimeout(done, 30));
      while (runningRequests > 0);
    };
    // The view before has left this on.
    isSpoiling = false;
    await open();
    await expect.poll(count).toBeGreaterThan(0);
    const all = count();
    isSpoiling = true;
    // Ends with a pass in which nothing was left to remove. It gets there because `tried` only
    // grows.
    do {
      await open();
      const isWhole = () => {
        // On a busy machine a view may send its next request only now.
        const lost = missing.filter((field) => required?.test(field)).length;
        // Of 12 films of which one lacks its title, 11 have to be there: 11 + 1 >= 12. The sum may
        // be larger, since an entry can survive the loss of a required field. An error message is
        // accepted only if such a field is missing.
        return count() + lost >= all && (lost > 0 || !document.querySelector("[role=alert]"));
      };
      // Polled, because `missing` and the entries can both still change.
      await expect.poll(isWhole, { message: `Without ${missing.join(", ")}` }).toBe(true);
    } while (missing.length > 0);
  },
);

// How many depends on how fast the views load; here only that it tries them.
afterAll(() => expect(tried.size).toBeGreaterThan(500));
