/*
 * Checks how the hall behaves in a phone's browser: what the guest can see and tap, how the hall
 * grows and keeps its place, and what happens when seats are refused. The tests open it through
 * the shared helpers, then compare the measured boxes of seats, footer and warnings, or read
 * `aria-pressed` to learn whether a seat is taken. The hall changes size and the layout follows
 * with a delay, so they poll most measurements, and settle the hall before they take one as a
 * reference.
 */
import { expect, test } from "./chain.ts";
import {
  button,
  countRequests,
  expectHome,
  openHall,
  openHeld,
  openStep,
  pullDown,
  runInApp,
} from "./phone.ts";

test("a guest whose seats are gone reads so in the hall, and chooses again", async ({
  page,
  chain,
}) => {
  test.slow();
  await page.goto("/");
  await expectHome(page);
  let reloads = 0;
  // Added after the first load, so it counts only what comes later.
  page.on("load", () => reloads++);
  await openStep(page, chain, "seats");
  // The app's own order tells which seat the guest has: row "E" and seat "5" make "Normal seat
  // E5", the label of its button.
  const seat = await runInApp(page, ({ stores }) => {
    const { rowLabel, seatLabel } = stores.order.data.order?.showtimes[0]?.seats[0] ?? {};
    return `Normal seat ${rowLabel}${seatLabel}`;
  });
  // The elements of the seats follow the picture when the browser is idle.
  await expect(button(page, seat)).toBeAttached({ timeout: 15_000 });
  await expect(button(page, seat)).toHaveAttribute("aria-pressed", "true");
  await button(page, "Select tickets").click();

  // One ticket less and one more of another kind: the choice changes, but not the number of
  // tickets.
  const quantity = page.getByRole("button", { name: "Decrease quantity" });
  await quantity.first().click();
  await page.getByRole("button", { name: "Increase quantity" }).nth(1).click();
  // Set up just before "Continue", so that the requests which brought the guest here have gone
  // through undisturbed.
  await chain.interfere("PUT orders/{orderId}/showtimes/{showtimeId}", { errorCode: 10_000 });
  await button(page, "Continue").click();

  const warning = page.getByText("Not enough seats left!");
  await expect(page.getByRole("heading", { name: "Choose your seats" })).toBeVisible();
  await expect(warning).toBeVisible();
  await expect(button(page, seat)).toHaveAttribute("aria-pressed", "false");
  // A page without its choice would reload the app.
  await page.waitForTimeout(1500);
  await expect(warning).toBeVisible();
  expect(reloads).toBe(0);

  // The same seat as before: the refusal has released it in the hall, and the guest may try it
  // again. `force` skips Playwright's check that nothing else would receive the click.
  await button(page, seat).click({ force: true });
  await button(page, "Select tickets").click();
  await expect(page.getByRole("heading", { name: "Choose your tickets" })).toBeVisible();
  await expect(warning).not.toBeVisible();
});

test("a small phone shows a few rows before the guest scrolls", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  await openHall(page, chain);
  await expect(page.getByText("Good to know")).toBeVisible();
  const seat = page.getByRole("button", { name: /^Normal seat/ }).first();
  await expect(seat).toBeAttached();
  // The height between the top of the first seat and the top of the bar, which is what is left for
  // the rows. With the seat at 420 and the bar at 500 it is 80, enough for the 60 asked for below.
  const measureRows = async () => {
    const [first, bar] = await Promise.all(
      [seat, button(page, "Select tickets")].map((element) => element.boundingBox()),
    );
    return bar!.y - first!.y;
  };
  for (const [width, height] of [
    [320, 568],
    [360, 640],
    [375, 667],
  ] as const) {
    await page.setViewportSize({ width, height });
    await expect.poll(measureRows, `${width} by ${height}`).toBeGreaterThan(60);
  }
});

test("a tapped seat stays in sight when the total appears below it", async ({ page, chain }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto("/");
  await expectHome(page);
  await openHall(page, chain);
  const seats = page.locator("[aria-label^='Normal seat']:not([aria-disabled=true])");
  await expect(seats.last()).toBeAttached();
  // The first tap enlarges the hall.
  await seats.nth(100).tap({ force: true });
  // Waits until the hall has grown, since the places measured next hold only for the enlarged one.
  await expect.poll(async () => (await seats.first().boundingBox())?.width).toBeGreaterThan(40);

  const footer = page.locator("ion-footer").filter({ hasText: "Select tickets" });
  // The footer's upper edge before the total appears in it. It decides which seat is the most
  // likely to be covered afterwards.
  const { y: end } = (await footer.boundingBox())!;
  const lowest = await seats.evaluateAll((elements, bottom) => {
    const places = elements.map((element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      return { name: element.ariaLabel!, x: x + width / 2, y: y + height / 2 };
    });
    // Keeps to seats whose centre is well inside the screen and at least a little above the
    // footer. With the edge at 500, a centre at 490 qualifies and one at 496 doesn't. The largest
    // `y` that remains is the lowest seat.
    const visible = places.filter(({ x, y }) => x > 60 && x < 250 && y < bottom - 5);
    return visible.sort((one, other) => other.y - one.y)[0]!;
  }, end);
  await page.touchscreen.tap(lowest.x, lowest.y);
  await expect(footer).toContainText(lowest.name.replace("Normal seat ", ""));
  const seat = button(page, lowest.name);
  await expect
    .poll(async () => {
      // Both are measured again, because the footer may have grown and the hall may have moved.
      // The seat's lower edge has to end up at or above the footer's upper one.
      const [above, below] = [await seat.boundingBox(), await footer.boundingBox()];
      return above!.y + above!.height <= below!.y;
    })
    .toBe(true);
});

for (const [phone, viewport] of Object.entries({
  "a phone": { width: 390, height: 844 },
  "a small phone": { width: 320, height: 568 },
  "a phone on its side": { width: 844, height: 390 },
}))
  test(`on ${phone}, two taps in one place choose a seat at the edge of the hall`, async ({
    page,
    chain,
  }) => {
    await page.setViewportSize(viewport);
    await page.goto("/");
    await expectHome(page);
    await openHall(page, chain, "hafenspeicher-4");
    const seats = page.locator("[data-seat^='C-']:not([aria-disabled=true])");
    await expect(page.locator("[data-seat^='M-']").first()).toBeAttached();
    for (const seat of [seats.first(), seats.last()]) {
      await seat.scrollIntoViewIfNeeded();
      // Measured once, while the hall is small. Both taps go to this point, so the second one hits
      // the seat only if the hall grows without moving the seat away from under the finger.
      const { x, y, width, height } = (await seat.boundingBox())!;
      const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
      await tap();
      await expect.poll(async () => (await seat.boundingBox())?.width).toBe(44);
      // Longer than between the taps of a double tap. Nothing lies over the seat.
      await page.waitForTimeout(400);
      await seat.click({ trial: true });
      await tap();
      await expect(seat).toHaveAttribute("aria-pressed", "true");
      // Back to the small hall, so that the seat at the other edge starts from the same size.
      await button(page, "Reset zoom").click();
      await expect.poll(async () => (await seat.boundingBox())?.width).toBeCloseTo(width);
    }
  });

test("a refresh leaves the hall as large as the guest has made it", async ({ page, chain }) => {
  await page.goto("/");
  await expectHome(page);
  await openHall(page, chain);
  const seat = page.getByRole("button", { name: /^Normal seat/ }).nth(20);
  await expect(seat).toBeAttached();
  const measureSeat = async () => (await seat.boundingBox())!.width;
  const small = await measureSeat();
  await seat.tap({ force: true });
  await expect.poll(measureSeat).toBeGreaterThan(small * 2);
  // Until it stands still
  await page.waitForTimeout(1000);
  // Measured after the pause, as a width taken while the hall still grows would differ from the
  // final one even without a refresh.
  const large = await measureSeat();
  const count = await countRequests(chain, "GET", "seat-availability");
  await pullDown(page);
  // Without waiting for the new request, the last line could measure the hall before the refresh
  // has begun.
  await expect.poll(() => countRequests(chain, "GET", "seat-availability")).toBeGreaterThan(count);
  expect(await measureSeat()).toBe(large);
});

test("the warning about a gap covers no seat that it is about, and the hall stays when it goes", async ({
  page,
  chain,
}) => {
  await openHeld(page);
  await openHall(page, chain, "hafenspeicher-3");
  // Three neighbours: taking the outer two leaves the middle one alone, which is the gap that the
  // app warns about.
  const [first, gap, last] = ["E-1", "E-2", "E-3"].map((id) => page.locator(`[data-seat=${id}]`));
  const tap = async (seat = gap!) => {
    const { x, y, width, height } = (await seat.boundingBox())!;
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    await expect(seat).toHaveAttribute("aria-pressed", "true");
  };
  await expect(last!).toBeAttached();
  await tap(first);
  await tap(last);
  await button(page, "Select tickets").tap();
  const warning = page.getByText("You cannot leave a gap");
  await expect(warning).toBeVisible();
  // Without scrolling to it.
  await expect
    .poll(async () => (await gap!.boundingBox())!.y + 36 < (await warning.boundingBox())!.y)
    .toBe(true);
  const before = await gap!.boundingBox();
  await tap();
  await expect(warning).toHaveCount(0);
  // Compares the whole box, so the hall may neither move nor change its size when the warning
  // goes.
  expect(await gap!.boundingBox()).toEqual(before);
});

test("a guest gets a wheelchair space, which has no seat, only if they mean it", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  await openHall(page, chain);
  const space = page.locator("[aria-label^='Wheelchair space']:not([aria-disabled=true])").first();
  await expect(space).toBeAttached();
  // "Cancel" comes first, because it leaves the space free, and the second round can ask about the
  // same one.
  for (const answer of ["Cancel", "Ok"]) {
    const question = page.getByRole("alertdialog");
    // The first tap enlarges a hall whose seats are too small for a finger.
    await expect(async () => {
      await space.tap({ force: true });
      await expect(question).toBeVisible({ timeout: 1500 });
    }).toPass();
    await question.getByRole("button", { name: answer }).click();
    await expect(question).toHaveCount(0);
    await expect(space).toHaveAttribute("aria-pressed", String(answer === "Ok"));
  }
});
