/*
 * Runs the picker in a browser against a demo cinema server, from choosing food to the saved
 * order. The tests add food through the buttons, call the handle's handleProceed as a host page
 * would, and compare the cart, the notices and the order. They share one server and the domain's
 * module-wide stores, so the local order and notices are cleared before each test, while the
 * server keeps its state and its clock. Where a test needs a certain delivery situation, it
 * supplies an example order context instead of the real one.
 */
import { findShowtime } from "demo-chain/server";
import { createRef } from "react";
import type { ReactNode } from "react";
import { loadShowtime } from "ulk-domain/browsing";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import { getOrderItemCount } from "ulk-domain/order/contents";
import { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import type { ItemProfilePage } from "ulk-domain/order/items";
import {
  abandonOrder,
  createStandardOrder,
  getOrder,
  hasOrder,
  reloadOrder,
} from "ulk-domain/order/lifecycle";
import { loadSeatLayoutForShowtime } from "ulk-domain/seats";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { WexelStandardOrderContextComponent } from "../context/StandardOrderContext.tsx";
import { StandardOrderComponentContext } from "../context/StandardOrderContextValue.ts";
import { createExampleContext } from "../deliveries/exampleContexts.ts";
import { WexelOrderItemDeliveryModePickerComponent } from "../deliveries/mode-picker/OrderItemDeliveryModePicker.tsx";
import { WexelSiteItemPickerComponent } from "./SiteItemPicker.tsx";
import type { SiteItemPickerHandle } from "./SiteItemPicker.defaults.ts";

/**
 * Awaited at the top level, so the server is up before the first test is registered.
 */
const chain = await startCinema();
// Keeps expected error output out of the test log; a console error therefore doesn't show up when
// a test fails.
vi.spyOn(console, "error").mockReturnValue();
beforeEach(() => {
  abandonOrder();
  clearNotifications();
});

const atHafenspeicher = (children: ReactNode) => (
  <WexelStandardOrderContextComponent type="Site" siteId="hafenspeicher">
    {children}
  </WexelStandardOrderContextComponent>
);

/** All that the guest is told, with titles. */
const getNotices = () =>
  getNotifications().flatMap(({ title, messages }) => (title ? [title, ...messages] : messages));

/**
 * Takes the last match, because the same name can be on the page more than once.
 */
const click = (name: string | RegExp) => page.getByRole("button", { name }).last().click();
/**
 * Cuts the menu down to one page, so that the tests have a single tab to deal with.
 */
const onlySouvenirs = {
  itemProfilePageFilterFn: (pages: readonly ItemProfilePage[]) =>
    pages.filter(({ title }) => title.text === "Zum Mitnehmen"),
};
/**
 * The quantity starts at 1, so a count of 3 takes two clicks on the increase button.
 */
const addSaltShakers = async (count: number) => {
  await click(/Lighthouse salt shaker/);
  for (let quantity = 1; quantity < count; quantity++) await click("Increase quantity");
  await click(/Add to cart/);
};

// Proceeds three times: with nothing chosen, with three shakers of which one is refused, and with
// the two that remain.
test("food that the till doesn't have leaves the cart with a reason, and the rest is saved", async () => {
  const menu = createRef<SiteItemPickerHandle>();
  const config = { ...onlySouvenirs, minimumRequiredItems: 1 };
  await draw(atHafenspeicher(<WexelSiteItemPickerComponent ref={menu} config={config} />));
  await expect.element(page.getByRole("tab")).toBeVisible();
  // The minimum is checked before anything is created, which is why there is still no order
  // afterwards.
  expect(await menu.current?.handleProceed()).toBe(false);
  expect(getNotices()).toEqual(["You must select at least 1."]);
  expect(hasOrder()).toBe(false);

  await addSaltShakers(3);
  await expect.poll(() => getOrderItemCount()).toBe(3);
  // A partly refused save returns false although the cart has been corrected, so the guest sees
  // the change and has to proceed again.
  expect(await menu.current?.handleProceed()).toBe(false);
  expect(getNotices()).toContain(
    "We've updated your cart to reflect current availability for Lighthouse salt shaker",
  );
  expect(getOrderItemCount()).toBe(2);
  expect(await menu.current?.handleProceed()).toBe(true);
  // The saved order has an entry for each piece, so two shakers make two items.
  expect(getOrder()?.items).toHaveLength(2);
});

test("food that can't be handed over isn't added", async () => {
  // The order has to exist first: only then does the picker settle the delivery as soon as food is
  // added, without a call to handleProceed.
  await createStandardOrder({ siteId: "hafenspeicher" });
  await draw(
    <StandardOrderComponentContext value={createExampleContext({ pickupOption: undefined })}>
      <WexelSiteItemPickerComponent config={onlySouvenirs} />
    </StandardOrderComponentContext>,
  );
  await addSaltShakers(1);
  // Waits for the notice before counting; a count of 0 taken too early would also hold if nothing
  // had been added yet.
  await expect.poll(() => getNotices()).toContain("Please verify your selection.");
  expect(getOrderItemCount()).toBe(0);
});

// Close leaves the delivery of the first save in the order and reports failure. The other two
// answers save: Pickup changes the method, and Remove item leaves no delivery behind.
test.each([
  { answer: "Pickup", isSaved: true, handedOver: ["ServiceAreaPickup"] },
  { answer: "Remove item", isSaved: true, handedOver: [] },
  { answer: "Close", isSaved: false, handedOver: ["InSeatDelivery"] },
])("food that isn't brought to the new seats: $answer", async (expected) => {
  // More than one seating area is needed, so that the first and the last free seat can differ in
  // whether food is brought there.
  const { showtime, freeSeats } = await findShowtime(chain, (one) => one.areaCategories.length > 1);
  // Writes the seat straight to the server and then reloads the order, so the local copy learns of
  // it. The order's id is read at each call, so an order has to exist by then.
  const takeSeat = async (seatId = "") => {
    const path = `orders/${getOrder()?.id}/showtimes/${showtime.id}`;
    await chain.send(`PUT ${path}`, { seats: [seatId], tickets: [] });
    await reloadOrder(false);
  };
  await createStandardOrder({ siteId: showtime.siteId });
  await takeSeat(freeSeats[0]);
  const menu = createRef<SiteItemPickerHandle>();
  await draw(
    <WexelStandardOrderContextComponent type="Showtime" showtimeId={showtime.id}>
      <WexelOrderItemDeliveryModePickerComponent />
      <WexelSiteItemPickerComponent ref={menu} />
    </WexelStandardOrderContextComponent>,
  );
  await page.getByRole("tab", { name: "Delivery" }).click();
  await click(/^Popcorn, small, sweet/);
  await click(/Add to cart/);
  await expect.poll(() => getOrderItemCount()).toBe(1);
  // Saves the popcorn for the first seat, which gives the order an in-seat delivery that the move
  // to another seat then puts in question.
  expect(await menu.current?.handleProceed()).toBe(true);

  await takeSeat(freeSeats.at(-1));
  // Not awaited yet: the promise settles only once the question is answered, so waiting here would
  // block the click that answers it.
  const isSaved = menu.current?.handleProceed();
  const question = page.getByRole("dialog", { name: "Delivery unavailable in this seating area" });
  await expect.element(question).toHaveTextContent("Popcorn, small, sweet");
  await question.getByRole("button", { name: expected.answer }).click();
  expect(await isSaved).toBe(expected.isSaved);
  expect(getOrder()?.itemDeliveries?.map(({ method }) => method)).toEqual(expected.handedOver);
});

// Drawn once, shortly before delivery begins; the clock then moves on, and the message has to give
// way to the menu without another drawing.
test("the menu opens by itself when food can be brought to the seats", async () => {
  const { showtime } = await findShowtime(chain, ({ schedule }) =>
    Boolean(schedule.inSeatItemDelivery),
  );
  const { startsAt = "" } = showtime.schedule.inSeatItemDelivery ?? {};
  await loadShowtime(showtime.id);
  await loadSeatLayoutForShowtime(showtime.id);
  // Any area of the showtime will do for the seat; the empty fallback is there for the type
  // checker.
  const [{ areaCategoryId } = { areaCategoryId: "" }] = showtime.areaCategories;
  // The server's clock moves by a difference in minutes: from 18:00 to 18:10 is 600,000 ms,
  // divided by 60,000 gives 10. A negative difference would ask for a move back.
  const moveClockTo = async (time: number) => {
    const now = Date.parse((await chain.clock()).now);
    await chain.moveClock({ minutes: (time - now) / 60_000 });
    // The phone follows the server's clock.
    await loadShowtime(showtime.id, true);
  };
  // Ten minutes before delivery starts.
  await moveClockTo(Date.parse(startsAt) - 600_000);
  // Says that delivery to a seat is chosen and possible in principle, so that only the time stands
  // in the way.
  const context = createExampleContext({
    mode: ItemDeliveryMode.Delivery,
    availableMethods: ["InSeatDelivery"],
    deliveryOption: {
      method: "InSeatDelivery",
      showtimeId: showtime.id,
      seat: { areaCategoryId } as never,
      schedule: { type: "Immediate" },
    },
  });
  await draw(
    <StandardOrderComponentContext value={{ ...context, showtime }}>
      <WexelSiteItemPickerComponent siteId="hafenspeicher" />
    </StandardOrderComponentContext>,
  );
  await expect.element(page.getByText("Delivery not available yet")).toBeVisible();
  await expect.element(page.getByText(/available to order from \d+:\d\d\s[AP]M/)).toBeVisible();
  await moveClockTo(Date.parse(startsAt));
  await expect.element(page.getByRole("tab").first()).toBeVisible();
});
