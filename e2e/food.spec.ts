/*
 * Buys food in the app and checks what becomes of the cart when something gets in the way:
 * sold-out stock, an expired or deleted order, another cinema, a showtime, or a server that fails.
 * The tests act as a guest on the page and, through the demo chain, change the clock or the orders
 * behind the app's back. Counted requests then show what the app has asked of the server. Most
 * tests begin with the menu open and salt shakers in the cart.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./chain.ts";
import { chooseCinema } from "./guest.ts";
import {
  acceptTerms,
  bookSeat,
  button,
  countRequests,
  expectHome,
  getCartId,
  leaveDuring,
  pressBack,
  pullDown,
  runInApp,
  tapToOpen,
} from "./phone.ts";

/**
 * Chooses the cinema by hand, so it suits a guest who has none selected. The tab for snacks shows
 * that the menu has arrived, and the helpers that follow rely on that.
 */
const openMenu = async (page: Page) => {
  await page.goto("/");
  await button(page, "Food & drink").click();
  await chooseCinema(page, "Hafenspeicher");
  await expect(page.getByRole("tab", { name: "Snacks" })).toBeVisible();
};

/**
 * The dialog starts with a quantity of one, so a count of 3 presses the button for more twice, and
 * a count of 1 not at all. It waits until the dialog has gone, because the next tap could land on
 * it otherwise.
 */
const addSaltShakers = async (page: Page, count: number) => {
  await page.getByRole("tab", { name: "Zum Mitnehmen" }).click();
  await page.getByRole("button", { name: "Lighthouse salt shaker" }).click();
  for (let quantity = 1; quantity < count; quantity++)
    await button(page, "Increase quantity").click();
  await page.getByRole("button", { name: "Add to cart" }).click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
};

/** The number on the cart's button. */
const expectCount = (page: Page, count: number) =>
  expect(page.locator(".nm-order-cart-button__bubble")).toHaveText(String(count));

test("a second tap on what opens or closes a dialog hits nothing, but one beside it does", async ({
  page,
}) => {
  await openMenu(page);
  await page.getByRole("tab", { name: "Zum Mitnehmen" }).click();
  // What lies below the finger and beside it, when the dialog has just opened, while it closes and when it has gone.
  const hits = page.evaluate(async () => {
    let place = { clientX: 0, clientY: 0 };
    // Listening in the capture phase notes a tap before a handler further down can stop it. The
    // first event is thus measured where the product was tapped, and the other two where "Add to
    // cart" was.
    document.addEventListener("pointerdown", (tap) => (place = tap), true);
    const found: (string | undefined)[][] = [];
    for (const event of ["ionModalWillPresent", "ionModalWillDismiss", "ionModalDidDismiss"]) {
      // The events are awaited one after another, in the order in which a dialog opens and closes.
      // The whole function runs in the page while the test goes on to tap, which is why its
      // promise is awaited only at the end.
      await new Promise((resolve) => document.addEventListener(event, resolve, { once: true }));
      await new Promise(requestAnimationFrame);
      // Two points at the same height: the one below the finger, and one 60 pixels to its left.
      // Where neither a button nor a dialog is hit, the result is undefined.
      const hit = [place.clientX, place.clientX - 60].map((x) =>
        document.elementFromPoint(x, place.clientY)?.closest("button, ion-modal"),
      );
      found.push(hit.map((element) => element?.tagName));
    }
    return found;
  });
  await page.getByRole("button", { name: "Lighthouse salt shaker" }).click();
  await page.getByRole("button", { name: "Add to cart" }).click();
  // One row for each event, with the finger first and the place beside it second. While the dialog
  // closes it still catches both taps. Once it has gone, the finger hits nothing, but the button
  // beside it can be pressed.
  expect(await hits).toEqual([
    [undefined, "ION-MODAL"],
    ["ION-MODAL", "ION-MODAL"],
    [undefined, "BUTTON"],
  ]);
  await button(page, "Checkout").click();
  await expect(page.getByRole("tab", { name: "Zum Mitnehmen" })).toBeHidden();
});

test("only a guest with a single cinema finds its menu open", async ({ page, chain }) => {
  const goToCinemas = (...siteIds: string[]) =>
    runInApp(
      page,
      (wexel, ids) => {
        wexel.stores.browsing.data.selectedSiteIds = ids;
      },
      siteIds,
    );
  // The round with two cinemas has to come first, as requests are counted over the whole test: 0
  // orders while no menu is open, then 1 for the single cinema.
  for (const siteIds of [["schauburg", "hafenspeicher"], ["schauburg"]]) {
    await page.goto("/");
    await expectHome(page);
    await goToCinemas(...siteIds);
    await button(page, "Food & drink").click();
    await expect(page.locator(".nm-single-site-selection-dropdown-wrapper")).toBeVisible();
    const isOpen = siteIds.length === 1;
    await expect(page.getByRole("tab", { name: "Snacks" })).toHaveCount(isOpen ? 1 : 0);
    expect(await countRequests(chain, "POST", "orders/standard")).toBe(isOpen ? 1 : 0);
  }
  // The sizes of a drink cost what they do here, although the other menu was loaded too.
  await page.getByRole("tab", { name: "Drinks" }).click();
  await page.getByRole("button", { name: /^Hafencola/ }).click();
  await expect(page.getByText("€5.90")).toBeVisible();
  await page.keyboard.press("Escape");

  // While nothing is in the cart, the menu follows the guest to another cinema.
  await button(page, "Home").click();
  await expectHome(page);
  await goToCinemas("hafenspeicher");
  // The button shows the name of the chosen cinema, so it serves both as the sign that the page is
  // open and as the text to compare.
  const cinema = page.locator(".nm-single-site-selection-dropdown-wrapper").getByRole("button");
  await tapToOpen(button(page, "Food & drink"), cinema);
  await expect(cinema).toHaveText("Hafenspeicher");
});

test("food that has sold out leaves the cart, and the rest can be bought", async ({ page }) => {
  await openMenu(page);
  await addSaltShakers(page, 3);
  await expectCount(page, 3);
  // The shortage comes to light at the checkout: three were in the cart, two are left, and the
  // second press goes on with these.
  await button(page, "Checkout").click();
  await expect(page.getByText("Sorry, there isn't enough stock to fill your order")).toBeVisible();
  await expectCount(page, 2);
  await button(page, "Checkout").click();
  await expect(page.getByRole("heading", { name: "Your order", level: 1 })).toBeVisible();
});

test("a refresh of the menu keeps the cart and its total", async ({ page, chain }) => {
  await openMenu(page);
  await addSaltShakers(page, 2);
  await button(page, "Open cart").click();
  const total = page.locator(".wx-order-totals__total-cost");
  await expect(total).toContainText("€17.60");
  await button(page, "Close cart").click();
  // Opening the menu may have asked for it already, so the refresh is proved by a count that
  // grows, not by a fixed number.
  const before = await countRequests(chain, "GET", "item-profile");
  // Only the top of a page can be pulled down.
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, -2000);
  // The wheel doesn't wait for the scrolling to end, and a pull that begins before the top is
  // reached would only scroll.
  await page.waitForTimeout(300);
  await pullDown(page);
  await expect.poll(() => countRequests(chain, "GET", "item-profile")).toBeGreaterThan(before);
  await expect(page.getByRole("tab", { name: "Snacks" })).toBeVisible();
  await button(page, "Open cart").click();
  await expect(total).toContainText("€17.60");
});

test("the menu of another cinema empties the cart only if the guest agrees", async ({
  page,
  chain,
}) => {
  await openMenu(page);
  await addSaltShakers(page, 2);
  await chooseCinema(page, "Schauburg");
  // While the question is open, the navigation behind it can't be used.
  await expect(page.getByRole("navigation")).toHaveAttribute("inert");
  // The answer that goes on is the last one in every question.
  const answers = page.getByRole("alertdialog").getByRole("button");
  await expect(answers).toHaveText(["Cancel", "OK"]);
  await button(page, "Cancel").click();
  await expectCount(page, 2);
  // Food stays in the cart when its order has expired.
  await leaveDuring(page, () => chain.moveClock({ minutes: 30 }));
  // The same question has to come again after the expiry, which shows that the cart is still full.
  // This time the guest agrees, and the cart's button goes with the food.
  await chooseCinema(page, "Schauburg");
  await button(page, "OK").click();
  await expect(page.locator(".nm-order-cart-button")).toHaveCount(0);
});

test("food stays in the cart while a guest looks at showtimes, unless they agree to lose it", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  await runInApp(page, (wexel) => {
    wexel.stores.browsing.data.selectedSiteIds = ["hafenspeicher"];
  });
  await button(page, "Food & drink").click();
  await addSaltShakers(page, 2);
  // Goes from the tab of the menu to a showtime of the second day, and stops at the question about
  // the cart. The caller gives the answer, first "Cancel" and then "OK".
  const openShowtime = async () => {
    const posters = page.getByAltText("Theatrical poster for Last Ferry to Sandholm");
    // The pages of a tab that was left stay for a while.
    await tapToOpen(button(page, "Home"), posters.filter({ visible: true }).first());
    const nextDay = page.getByRole("tab", { name: /^\w{3} \d+ \w{3}$/ }).nth(1);
    await tapToOpen(posters.filter({ visible: true }).first(), nextDay);
    await nextDay.click();
    const question = page.getByRole("alertdialog", { name: "Your cart" });
    await tapToOpen(page.getByRole("button", { name: /^\d+:\d\d PM/ }).first(), question);
  };
  await openShowtime();
  await button(page, "Cancel").click();
  await expect(page.getByRole("heading", { name: "Film showtime", level: 1 })).toBeVisible();
  await pressBack(page);
  await button(page, "Food & drink").click();
  await expectCount(page, 2);
  // Cancelling must leave the order alone on the server as well. After "OK" below, exactly one
  // order is deleted.
  expect(await countRequests(chain, "DELETE")).toBe(0);

  await openShowtime();
  await button(page, "OK").click();
  await expect(page.getByRole("heading", { name: "Buy or reserve?", level: 1 })).toBeVisible();
  await expect.poll(() => countRequests(chain, "DELETE")).toBe(1);
});

test("the cart closes on the back button, a tap beside it, and with its last item", async ({
  page,
}) => {
  await openMenu(page);
  await addSaltShakers(page, 1);
  const cart = page.getByRole("dialog", { name: "Cart" });
  // Removing the item has to come last: the first two ways leave the cart filled, so that it can
  // be opened again for the next round.
  for (const close of [
    () => pressBack(page),
    () => page.mouse.click(100, 60),
    () => button(page, "Remove item").click(),
  ]) {
    await button(page, "Open cart").click();
    await expect(cart).toContainText("Total");
    // Nothing beside it can be read or pressed.
    await expect(page.getByRole("navigation")).toHaveAttribute("inert");
    await close();
    await expect(cart).toHaveCount(0);
    await expect(page.getByRole("navigation")).not.toHaveAttribute("inert");
    // Going back may close the cart but not the page below it, so the menu has to be there still.
    await expect(page.getByRole("tab", { name: "Snacks" })).toBeVisible();
  }
  await expect(button(page, "Checkout")).toHaveCount(0);
  // The cart's button is gone together with its last item, so the focus can't return there and
  // goes to the heading of the page.
  await expect(page.getByRole("heading", { name: "Food & drink", level: 1 })).toBeFocused();
});

test("a guest whose cart has been emptied can't pay for it, but finds the menu again", async ({
  page,
  chain,
}) => {
  await openMenu(page);
  await addSaltShakers(page, 1);
  await button(page, "Checkout").click();
  await tapToOpen(
    button(page, "Continue"),
    page.getByRole("heading", { name: "Your details", level: 1 }),
  );
  await page.getByLabel("Given name", { exact: true }).fill("Ida");
  await page.getByLabel("Family name", { exact: true }).fill("Brandt");
  await page.getByLabel("Email address", { exact: true }).fill("ida@post.example");
  await page.getByLabel("Phone number", { exact: true }).fill("030 555 01");
  await button(page, "Payment").click();
  await acceptTerms(page);
  // A request that comes late on a bad network does the same.
  await chain.send(`PUT orders/${await getCartId(page)}/items`, { items: [], itemDeliveries: [] });
  await button(page, "Pay by card").click();
  // The app still showed the payment page with the old cart, so it is the attempt to pay that
  // reveals the empty order.
  await expect(page.getByText("There is nothing in your order.")).toBeVisible();
  await page.getByRole("main").getByRole("button", { name: "Food & drink" }).click();
  await expect(page.getByRole("tab", { name: "Snacks" })).toBeVisible();
});

// The clock runs past the end of the order while the app is left, once with the menu in view and
// once from the home page. Both ways must end with the same food in an order with another id.
for (const place of ["in the menu", "at home"])
  test(`food whose order expires ${place} is bought with a new one`, async ({ page, chain }) => {
    await openMenu(page);
    await addSaltShakers(page, 1);
    const expired = await getCartId(page);
    if (place === "at home") {
      await button(page, "Home").click();
      await expectHome(page);
    }
    await leaveDuring(page, () => chain.moveClock({ minutes: 30 }));
    if (place === "at home") {
      // At home, the app gets its new order without being asked, before the menu is opened again.
      // In the menu, the id just has to differ by the time "Your order" is shown.
      await expect.poll(() => getCartId(page)).not.toBe(expired);
      await tapToOpen(button(page, "Food & drink"), button(page, "Checkout"));
    }
    await button(page, "Checkout").click();
    await expect(page.getByRole("heading", { name: "Your order", level: 1 })).toBeVisible();
    expect(await getCartId(page)).not.toBe(expired);
    await expect(page.getByText("Lighthouse salt shaker").last()).toBeVisible();
  });

test("the menu of a booking that the guest has left is opened without the booking", async ({
  page,
  chain,
}) => {
  await page.goto("/");
  await expectHome(page);
  const bookingId = await bookSeat(page, chain);
  await button(page, "Food & drink").click();
  await expect(page.getByRole("tab", { name: "Snacks" })).toBeVisible();
  // The booking is given up on the server, once, and not merely hidden by the app.
  await expect.poll(() => countRequests(chain, "DELETE", bookingId)).toBe(1);
  // Two orders in all, so the food has got one of its own and isn't added to the booking.
  expect(await countRequests(chain, "POST", "orders/standard")).toBe(2);
});

test("food that was chosen while the till was down can be bought once it is back", async ({
  page,
  chain,
}) => {
  // Set before the menu is opened, because that is when the app asks for an order. It fails a
  // single time, so the next attempt gets through.
  await chain.interfere("POST orders/standard/booking", { status: 500, times: 1 });
  await openMenu(page);
  const message = page.getByText("We could not save your order. Please try again.");
  await expect(message.first()).toBeVisible();
  await addSaltShakers(page, 1);
  await button(page, "Checkout").click();
  await expect(page.getByRole("heading", { name: "Your order", level: 1 })).toBeVisible();
});

test("at a chain with one cinema, the menu stays when its order has ended", async ({
  page,
  chain,
}) => {
  const { body } = await chain.send<{ sites: { id: string }[] }>("GET sites");
  const sites = body.sites.filter(({ id }) => id === "hafenspeicher");
  // Keeps the rest of the real answer and replaces just the list of cinemas. The high count covers
  // later requests for it in this test.
  await chain.interfere("GET sites", { status: 200, body: { ...body, sites }, times: 99 });
  await page.goto("/");
  // With one cinema in the chain there is none to choose, so the menu opens at once and openMenu,
  // which makes a choice, wouldn't fit.
  await button(page, "Food & drink").click();
  await addSaltShakers(page, 1);
  const [order] = await chain.orders();
  // Ends the order behind the app's back. The cart still looks valid to the guest until the
  // checkout, after which the app asks how the order was completed.
  await chain.send(`DELETE orders/${order!.id}`);
  await button(page, "Checkout").click();
  await expect.poll(() => countRequests(chain, "GET", "/completion")).toBeGreaterThan(0);
  // Works without opening the menu again, which is what the test is about. The second checkout
  // then succeeds with a new choice of food.
  await addSaltShakers(page, 1);
  await button(page, "Checkout").click();
  await expect(page.getByRole("heading", { name: "Your order", level: 1 })).toBeVisible();
});
