/*
 * Tests the seat picker in a browser with small halls written as strings. drawHall wraps the
 * picker in a component that holds the choice, and returns ways to find a seat, read the chosen
 * ids and ask for validation. The tests then tap, press keys, drag and zoom, and compare the
 * choice, the messages and the size or place of seats. Taps in quick succession count as a double
 * tap, which is why several tests pause in between.
 */
import { createRef, useState } from "react";
import { expect, test } from "vitest";
import { userEvent } from "vitest/browser";
import type { Locator } from "vitest/browser";
import { getNotifications } from "ulk-domain/notifications";
import type { SeatMapData, SeatState } from "ulk-domain/seats";
import { draw } from "../../../root/testing/draw.tsx";
import { createExampleHall } from "./exampleHalls.ts";
import type { SeatPickerHandle } from "./SeatPicker.defaults.ts";
import { WexelSeatPickerComponent } from "./SeatPicker.tsx";

type Props = Omit<Parameters<typeof WexelSeatPickerComponent>[0], "data">;

/**
 * One character for each seat, so the second row is B1 to B5. B2, the x, can't be chosen, and B3,
 * the w, is the one with "space" in its name.
 */
const hall = createExampleHall({ name: "Stalls", rows: ["ooooo", "oxwco"] });
const limits = (min: number, max: number) => ({ min, max });
const twoTickets: Partial<SeatMapData> = {
  seatSelectionLimits: { ...limits(2, 2), limitsPerAreaCategory: { stalls: limits(2, 2) } },
};

/**
 * The data given by a test is laid over the hall, so it can replace single parts such as the
 * limits.
 */
const drawHall = async (data: Partial<SeatMapData> = {}, { events, ...props }: Props = {}) => {
  const ref = createRef<SeatPickerHandle>();
  const Choice = () => {
    const [ids, setIds] = useState<readonly string[]>([]);
    return (
      <WexelSeatPickerComponent
        {...props}
        ref={ref}
        data={{ ...hall, ...data }}
        selectedSeatIds={ids}
        events={{
          // Events of a test come after this one. A test that passes its own
          // onSelectedSeatsChanged would replace it, and the choice would stay empty.
          onSelectedSeatsChanged: (seats) => setIds(seats.map(({ id }) => id)),
          ...events,
        }}
      />
    );
  };
  const page = await draw(<Choice />);
  const seat = (name: string) => page.getByRole("button", { name });
  // Waits until the seats are drawn. A hall without a B5 would fail here.
  await expect.element(seat("seat B5")).toBeInTheDocument();
  // The ids come in the order of the page, not in that of the taps: B3 before A1 still reads as
  // A1, B3.
  const getChosen = () =>
    [...document.querySelectorAll<HTMLElement>("[aria-pressed='true']")].map(
      ({ dataset }) => dataset.seat,
    );
  return { page, seat, getChosen, validate: () => ref.current?.validateSeatSelections() };
};

test("a tap chooses a seat, and at the limit drops the one chosen first", async () => {
  const { page, seat, getChosen } = await drawHall(twoTickets);
  // A1 and A2 fill the limit of two, B2 adds nothing, and A3 pushes out A1, which leaves A2 and
  // A3. The clicks are forced because the browser driver would otherwise wait for B2 to become
  // enabled.
  for (const name of ["A1", "A2", "B2", "A3"]) await seat(`seat ${name}`).click({ force: true });
  await expect.poll(getChosen).toEqual(["A2", "A3"]);
  await expect.element(page.getByText("2/2")).toBeVisible();
  // Keeps the tap on A2 from joining the one on A3 as a double tap. On its own it drops the seat,
  // as A2 is already chosen.
  await pause();
  await seat("Normal seat A2").click();
  await expect.poll(getChosen).toEqual(["A3"]);
});

test("the screen is there also while the hall of an earlier page is hidden", async () => {
  // The keys keep the first picker mounted when the second is added, so both halls are in the
  // document at once.
  const drawHalls = (...pages: string[]) =>
    pages.map((name) => (
      <div key={name} hidden={name === "earlier"}>
        <WexelSeatPickerComponent data={hall} selectedSeatIds={[]} />
      </div>
    ));
  const getScreens = () => document.querySelectorAll(".wx-seat-picker-screen");
  const { redraw } = await draw(drawHalls("earlier"));
  await expect.poll(getScreens).toHaveLength(1);
  await redraw(drawHalls("earlier", "visible"));
  await expect.poll(getScreens).toHaveLength(2);
  const screen = getScreens()[1]!;
  // Takes the id out of a fill such as url("#abc"), which gives abc. The gradient must lie within
  // the same screen, since one in a hidden part of the page may not be painted.
  const [, gradientId = ""] = /#([^"]+)/.exec(
    getComputedStyle(screen.querySelector("path")!).fill,
  )!;
  expect(screen.contains(document.getElementById(gradientId))).toBe(true);
});

// The balcony seats are free in the layout, but the limit of 0 for their area makes them
// unavailable. Its row is C because the stalls already have A and B.
test("seats are unavailable where the guest has no tickets", async () => {
  const balcony = { name: "Balcony", rows: ["oo"], front: 2 };
  const { seat } = await drawHall({
    ...createExampleHall({ name: "Stalls", rows: ["ooooo", "ooooo"] }, balcony),
    seatSelectionLimits: {
      ...limits(2, 2),
      limitsPerAreaCategory: { stalls: limits(2, 2), balcony: limits(0, 0) },
    },
  });
  await expect.element(seat("Normal seat A1")).toBeEnabled();
  await expect.element(seat("Unavailable seat C1")).toBeDisabled();
});

test("a gap is refused in words, until the choice changes", async () => {
  const { page, seat, validate } = await drawHall();
  validate();
  await expect.element(page.getByText("You must select at least one seat")).toBeVisible();
  await seat("seat A1").click();
  // A1 and A3 leave A2 empty between them, which is the gap that the rule refuses.
  await seat("seat A3").click();
  const message = "You cannot leave a gap between seats you have selected";
  expect(validate()?.violatedRules.map((rule) => rule.message)).toContain(message);
  await expect.element(page.getByText(message)).toBeVisible();
  // A2 closes the gap. The message has to go with the change itself, as validate isn't called
  // again.
  await seat("seat A2").click();
  await expect.element(page.getByText(message)).not.toBeInTheDocument();
});

test("messages can go to the app's list", async () => {
  const { seat, validate } = await drawHall(twoTickets, {
    config: { notification: { displayInline: false } },
  });
  // One seat of two, so the choice is incomplete. The second seat below clears the list, again
  // without another validation.
  await seat("seat A1").click();
  validate();
  const getMessages = () => getNotifications().flatMap(({ messages }) => messages);
  await expect.poll(getMessages).toEqual(["You haven’t selected all your seats"]);
  await seat("seat A2").click();
  await expect.poll(getMessages).toEqual([]);
});

test("the app may answer a tap later, when the choice has changed", async () => {
  let accept = () => {};
  // Three kinds of answer: A5 is refused at once, A1 accepted at once, and B3 gets a promise that
  // stays open until the test calls accept.
  const onSeatClicked = ({ seat }: SeatState) => {
    if (seat.id !== "B3") return seat.id !== "A5";
    return new Promise((resolve) => (accept = () => resolve(true)));
  };
  const { seat, getChosen } = await drawHall({}, { events: { onSeatClicked } });
  for (const name of ["space B3", "seat A5", "seat A1"]) await seat(name).click();
  await expect.poll(getChosen).toEqual(["A1"]);
  // By now A1 has been chosen. If the picker went on from the choice as it was when B3 was tapped,
  // A1 would be lost.
  accept();
  await expect.poll(getChosen).toEqual(["A1", "B3"]);
});

test("keys move between the seats and choose one", async () => {
  const { getChosen } = await drawHall();
  await userEvent.keyboard("{Tab}");
  const getFocused = () => (document.activeElement as HTMLElement).dataset.seat;
  expect(getFocused()).toBe("A1");
  await userEvent.keyboard("{ArrowRight}{ArrowDown}");
  expect(getFocused()).toBe("B2");
  // The space on B2 chooses nothing. End moves to B5, where the space chooses it, and Home goes
  // back to A1, the first seat of the hall rather than of the row, for Enter to choose.
  await userEvent.keyboard(" {End} {Home}{Enter}");
  await expect.poll(getChosen).toEqual(["A1", "B5"]);
});

/** Far too large for the page. */
const largeSeats = { config: { seats: { minimumSize: 300 } } };
/**
 * Read from the page, so it includes the zoom; the tests compare it before and after.
 */
const getWidth = (seat: Locator) => seat.element().getBoundingClientRect().width;
/** Longer than between the taps of a double tap. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 300));

test("a double click zooms in, and leaves the choice as it was", async () => {
  const { seat, getChosen } = await drawHall({}, largeSeats);
  await seat("seat A1").click();
  // Otherwise the click on A1 and the first one on A3 could already pass for a double click.
  await pause();
  const small = getWidth(seat("seat A3"));
  await seat("seat A3").dblClick();
  await expect.poll(() => getWidth(seat("seat A3"))).toBeGreaterThan(small * 1.5);
  // A double click also consists of two clicks. Neither may leave A3 chosen or cost the guest A1.
  expect(getChosen()).toEqual(["A1"]);
});

test("the first tap of a finger only enlarges a small hall", async () => {
  const { seat, getChosen } = await drawHall({}, largeSeats);
  // Sends the events of a finger in the order of the browser: down, up, then click. The place is
  // measured anew for each tap, 20 pixels inside the corner of the seat, because the first tap
  // moves and enlarges it.
  const tap = () => {
    const element = seat("seat A2").element();
    const { x, y } = element.getBoundingClientRect();
    const place = { clientX: x + 20, clientY: y + 20, bubbles: true, detail: 1 };
    const press = { ...place, pointerType: "touch", pointerId: 1, isPrimary: true };
    element.dispatchEvent(new PointerEvent("pointerdown", press));
    element.dispatchEvent(new PointerEvent("pointerup", press));
    element.dispatchEvent(new MouseEvent("click", place));
  };
  const small = getWidth(seat("seat A2"));
  tap();
  await expect.poll(() => getWidth(seat("seat A2"))).toBeGreaterThan(small * 1.5);
  expect(getChosen()).toEqual([]);
  // Without the wait the second tap would complete a double tap instead of choosing the seat.
  await pause();
  tap();
  await expect.poll(getChosen).toEqual(["A2"]);
});

test("the end of a drag chooses no seat, and buttons lead back to the whole hall", async () => {
  const { page, seat, getChosen } = await drawHall({}, largeSeats);
  const button = (name: string) => page.getByRole("button", { name });
  const small = getWidth(seat("seat A3"));
  await button("Zoom in").click();
  await expect.element(button("Reset zoom")).toBeEnabled();
  await expect.poll(() => getWidth(seat("seat A3"))).toBeGreaterThan(small * 1.4);
  await pause();
  // Measured after the pause, when the zoom has come to rest, so that a later difference comes
  // from the drag.
  const start = seat("seat A3").element().getBoundingClientRect().x;
  // Within one seat, as the browser would first scroll another one into view below the mouse.
  await userEvent.dragAndDrop(seat("seat A3"), seat("seat A3"), {
    sourcePosition: { x: 5, y: 5 },
    targetPosition: { x: 30, y: 30 },
  });
  await expect.poll(() => seat("seat A3").element().getBoundingClientRect().x).not.toBe(start);
  // The mouse is pressed and released over the same seat, which would count as a click on it had
  // the hall not moved.
  expect(getChosen()).toEqual([]);
  await button("Reset zoom").click();
  // Back to exactly the first width, not just close to it.
  await expect.poll(() => getWidth(seat("seat A3"))).toBe(small);
});

test("the letter of a row stays beside its seats while the hall is moved", async () => {
  document.documentElement.style.setProperty("--wx-color-border-card", "#000");
  // The 24 rows run from A to Z, so two letters are left out. With 12 seats each, the enlarged
  // hall has room to scroll both ways.
  const rows = Array.from({ length: 24 }, () => "oooooooooooo");
  const { page, seat } = await drawHall(createExampleHall({ name: "Stalls", rows }));
  await page.getByRole("button", { name: "Zoom in" }).click();
  // Only a hall at rest scrolls.
  await expect
    .poll(() => {
      // Repeated with each poll, as an early call may find no zoomed viewport yet or one that
      // doesn't scroll. The attribute looked for next shows that the labels have moved over the
      // seats.
      document.querySelector(".wx-zoom-controller-viewport--is-zoomed-in")?.scrollTo({ left: 30 });
      return document.querySelector("[data-over-seats]");
    })
    .not.toBeNull();
  // A missing element counts as 0, so a letter that isn't found shows up as a large distance
  // instead of an exception. From 100 to 120 the middle is 110.
  const getMiddle = (element?: Element) => {
    const { top = 0, bottom = 0 } = element?.getBoundingClientRect() ?? {};
    return (top + bottom) / 2;
  };
  const letters = Array.from(document.querySelectorAll(".wx-seat-picker-row-label__text"));
  // The first and the last row: an error that adds up from row to row would be largest at Z. Less
  // than 2 pixels either way leaves room for rounding.
  for (const row of ["A", "Z"]) {
    const letter = letters.find(({ textContent }) => textContent === row);
    const distance = getMiddle(letter) - getMiddle(seat(`seat ${row}5`).element());
    expect(Math.abs(distance)).toBeLessThan(2);
  }
});
