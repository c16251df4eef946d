/*
 * Draws the event showtime picker against a started test cinema. One test goes from no cinema to
 * showtimes under their dates, the other into a filter that leaves nothing to show.
 */
import { getFilter, setFilterValue } from "ulk-domain/filters";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { WexelEventShowtimePickerComponent } from "./EventShowtimePicker.tsx";

await startCinema();

const eventId = "northern-lights";

test("an event asks for a cinema, and shows its showtimes there by date", async () => {
  const { redraw } = await draw(<WexelEventShowtimePickerComponent eventId={eventId} />);
  await expect.element(page.getByText("Where would you like to see the movie?")).toBeVisible();
  await redraw(<WexelEventShowtimePickerComponent eventId={eventId} siteId="schauburg" />);
  // The date headings are one level below the h3 that the defaults set for film details; more than
  // one must appear.
  const dates = page.getByRole("heading", { level: 4 });
  await expect.poll(() => dates.elements().length).toBeGreaterThan(1);
});

test("a filter that leaves no showtimes can be cleared, apart from its fixed values", async () => {
  // No showtime has this attribute, so the fixed part of the filter is enough to empty the picker.
  const filter = { filterId: "event", options: { attribute: ["unheard of"] } };
  await draw(
    <WexelEventShowtimePickerComponent eventId={eventId} siteId="schauburg" config={{ filter }} />,
  );
  const message = page.getByText("There are no showtimes on this date at your selected cinemas.");
  await expect.element(message).toBeVisible();
  const [option] = getFilter("event", "Showtime")!.sections.genre.options;
  const genre = { key: "genre", value: option!.value, selected: true } as const;
  setFilterValue({ id: "event", type: "Showtime", ...genre });
  await page.getByRole("button", { name: "Clear filters" }).click();
  // Clearing takes back the chosen genre but not the fixed attribute, so the same message must
  // still be there.
  await expect.element(message).toBeVisible();
});
