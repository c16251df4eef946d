/*
 * Draws the film and event contexts against a started test cinema and checks that the children get
 * their data. The film test goes through a first load, a reset of the stores and a failed request
 * that is tried again.
 */
import { resetDomainStores } from "ulk-domain/stores";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { WexelEventContextComponent } from "../../events/context/EventContext.tsx";
import { useEventContext } from "../../events/context/EventContextValue.ts";
import { FilmStatus } from "../details/FilmStatus.tsx";
import { WexelFilmTitleComponent } from "../title/FilmTitle.tsx";
import { WexelFilmContextComponent } from "./FilmContext.tsx";

const chain = await startCinema();

/**
 * The title shows that the film has arrived, and FilmStatus that its availability has.
 */
const Film = ({ filmId }: { filmId: string }) => (
  <WexelFilmContextComponent filmId={filmId}>
    <WexelFilmTitleComponent />
    <FilmStatus />
  </WexelFilmContextComponent>
);
/**
 * Gives undefined until the event is loaded, which React renders as nothing.
 */
const EventName = () => useEventContext().event?.name.text;

test("a film is loaded with its availability, also after a reset or a failure", async () => {
  const { redraw } = await draw(<Film filmId="ferry" />);
  const title = page.getByRole("heading", { name: "Last Ferry to Sandholm" });
  await expect.element(title).toBeVisible();
  await expect.element(page.getByText("Now showing")).toBeVisible();
  // The mounted context must load again by itself: the title goes and comes back without a redraw.
  resetDomainStores();
  await expect.element(title).not.toBeInTheDocument();
  await expect.element(title).toBeVisible();

  // Keeps the errors logged for the failure below out of the test output.
  vi.spyOn(console, "error").mockReturnValue();
  await chain.interfere("GET films/{filmId}/availability", { status: 500 });
  // Uses a film not loaded so far, so that a request goes out that can fail.
  await redraw(<Film filmId="signal" />);
  await expect.element(page.getByText("try loading the film again")).toBeVisible();
  await page.getByRole("button", { name: "Try again" }).click();
  await expect.element(page.getByRole("heading", { name: "Deep Signal" })).toBeVisible();
});

test("an event is loaded for the children", async () => {
  await draw(
    <WexelEventContextComponent eventId="silent">
      <EventName />
    </WexelEventContextComponent>,
  );
  await expect.element(page.getByText("Stummfilm mit Klavier")).toBeVisible();
});
