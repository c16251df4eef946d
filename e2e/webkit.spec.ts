import { setTimeout } from "node:timers/promises";
import { jonas } from "../packages/demo-chain/src/controls/guest.ts";
import { hasWebKit } from "../tools/webKit.js";
import { expect } from "./chain.ts";
import { countRequests } from "./phone.ts";
import { becomePhone } from "./phoneBridge.ts";
import { test } from "./webkit/test.ts";

// Where iPhones differ. All else is tried in Chromium, which takes less time.
test.skip(!hasWebKit(), "There is no WebKit on this machine.");
test.describe.configure({ timeout: 120_000 });

/** Runs in the app's page: WebKit crashes now and then after its driver has been in a second window. */
const payInView = () => {
  const view = window.open("", "payment-view")!;
  const buttons = Array.from(view.document.querySelectorAll("button"));
  buttons.find(({ innerText }) => innerText.startsWith("Pay €"))!.click();
};

const styles = /\.css$/;

test("in WebKit the app opens at each start, and nothing covers it", async ({ webKit }) => {
  await webKit.open();
  await webKit.tap("More", "Settings");
  for (let start = 0; start < 3; start += 1) {
    await webKit.restart();
    await webKit.tap("More", "Settings");
  }
});

test("an iPhone draws the app once its styles are there", async ({ webKit, network, chain }) => {
  await becomePhone(webKit, "ios");
  network.late = styles;
  await webKit.open();
  // What the app shows is requested meanwhile.
  await expect.poll(() => countRequests(chain, "GET", "films")).toBeGreaterThan(0);
  await setTimeout(1000);
  const parts = await webKit.evaluate(() =>
    Array.from(document.body.children)
      .filter((part) => part.childElementCount > 0 && part.checkVisibility())
      .map(({ id }) => id),
  );
  expect(parts).toEqual(["start-indicator"]);
  network.late = undefined;
  await webKit.tap("More", "Settings");
});

test("a guest whose network loses the styles can try again in WebKit", async ({
  webKit,
  network,
}) => {
  network.lost = styles;
  await webKit.open();
  await webKit.see("Retry");
  network.lost = undefined;
  await webKit.tap("Retry", "More");
  await webKit.tap("More", "Settings");
});

test("a guest buys a ticket on an iPhone, and opens it without a network", async ({
  webKit,
  network,
  chain,
}) => {
  await becomePhone(webKit, "ios");
  await webKit.open();
  await webKit.tap("Theatrical poster for Last Ferry to Sandholm", "View details");
  await webKit.tap("Add a location", "Done");
  await webKit.tap("Hafenspeicher Speicherkai 12, 24103 Nordhaven");
  await webKit.tap("Done");
  await webKit.tap(/^\w{3} \d+ \w{3}$/);
  await webKit.tap(/^\d+:\d\d PM/, "Buy or reserve?");
  await webKit.tap("Continue", "Choose your seats");
  await webKit.tap(/^Normal seat/);
  await webKit.tap("Select tickets", "Choose your tickets");
  await webKit.tap("Increase quantity, Adult");
  await webKit.tap("Continue", "Add food & drink");
  await webKit.tap("Checkout", "Your details");
  await webKit.type("Given name", "Mira");
  await webKit.type("Family name", "Halvorsen");
  await webKit.type("Email address", "mira@post.example");
  await webKit.type("Phone number", "0431 55 00 12");
  await webKit.tap("Payment", "Pay by card");
  await webKit.tap(/^Yes, I agree to the Terms/);
  await webKit.tap("Pay by card");
  await expect(() => webKit.evaluate(payInView)).toPass({ timeout: 15_000 });
  // The question is about reminders.
  await webKit.tap("No", "Order confirmation");
  const [order] = await chain.orders();
  const bookingId = order!.booking!.id;
  await webKit.see(bookingId);

  network.lost = /^\/(cms|zav-token|ulkapi)\//;
  const goOffline = () => Object.defineProperty(navigator, "onLine", { value: false });
  webKit.addInitScript({ content: `(${String(goOffline)})();` });
  await webKit.restart();
  await webKit.tap("View offline orders", "My orders");
  await webKit.tap(/Last Ferry to Sandholm Hafenspeicher/, "Order confirmation");
  await webKit.see(bookingId);
});

test("in WebKit a member is still signed in after a restart", async ({ webKit }) => {
  const enterKey = "\uE007";
  await webKit.open();
  await webKit.tap("Sign in or sign up", "Email");
  await webKit.type("Email", jonas.email);
  await webKit.type("Password", jonas.password + enterKey);
  await webKit.see("My account");
  await webKit.restart();
  await webKit.tap("View my details", "My account");
});

/** Runs in the app's page: notes where the last cinema that can be chosen is in each frame, and what fails. */
const watchLastCinema = () => {
  const cinemas = document.querySelectorAll(".wx-site-picker-unselected-site-list li");
  const seen = { tops: [] as number[], errors: [] as string[] };
  const note = () => {
    const observer = new IntersectionObserver(([entry]) => {
      observer.disconnect();
      seen.tops.push(entry!.boundingClientRect.top);
      note();
    });
    observer.observe(cinemas[cinemas.length - 1]!);
  };
  note();
  window.addEventListener("error", ({ message }) => seen.errors.push(message));
  Object.assign(window, { seen });
};

test("in WebKit the list of cinemas stays where it is when one at its end is chosen", async ({
  webKit,
}) => {
  await webKit.open();
  await webKit.tap("Theatrical poster for Last Ferry to Sandholm", "View details");
  await webKit.tap("Add a location", "Done");
  const cinema = /^Schauburg/;
  // Scrolls to it.
  await webKit.see(cinema);
  await webKit.evaluate(watchLastCinema);
  await webKit.tap(cinema);
  // Until its row has faded out, and the others have made room.
  await setTimeout(2000);
  const { tops, errors } = await webKit.evaluate(() => Reflect.get(window, "seen"));
  expect(Math.max(...tops) - Math.min(...tops)).toBeLessThan(2);
  expect(errors).toEqual([]);
  await webKit.see("Remove Schauburg");
});

/** Run in the app's page. */
const hasHold = () =>
  performance.getEntriesByType("resource").some(({ name }) => name.includes("keepInPlace"));
const waitForFrame = () =>
  new Promise((resolve) => {
    requestAnimationFrame(() => requestAnimationFrame(resolve));
  });

test("in WebKit a page ends with its content again once the keyboard has closed", async ({
  webKit,
}) => {
  await webKit.open();
  // What keeps pages in place comes once Home is there.
  await expect.poll(() => webKit.evaluate(hasHold)).toBe(true);
  await webKit.tap("Sign in or sign up", "Email");
  const findTop = () =>
    webKit.evaluate(() => document.querySelector("[name=email]")!.getBoundingClientRect().top);
  const top = await findTop();
  await webKit.tap("Password");
  // The phone makes the window smaller for its keyboard.
  await webKit.setHeight(400);
  await expect.poll(() => webKit.evaluate(() => window.innerHeight)).toBeLessThan(400);
  // Until the app has noticed: no keyboard closes sooner.
  await webKit.evaluate(waitForFrame);
  // The tapped field stays in sight.
  await webKit.scroll(100);
  await expect.poll(findTop).toBeLessThan(top);
  // Phones may change this a moment later than the page.
  await webKit.evaluate(
    () => void Object.defineProperty(window, "innerHeight", { value: window.innerHeight }),
  );
  await webKit.setHeight(900);
  await expect.poll(findTop).toBe(top);
});
