/*
 * Holds the table of what a simulated guest can do, from opening a film to paying, with the few
 * helpers that its entries need. The walk keeps the steps whose `control` matches a name on the
 * screen and whose `when` doesn't refuse, then draws one: by `weight` while the guest wanders, by
 * `onward` and `errand` when they go for their ticket. It awaits the step's `take`, or clicks the
 * control if there is none. Nothing is remembered here: conditions read the `Screen`, and actions
 * get a `Guest`, so new wording in the app needs new patterns in the table.
 */
import type { Screen } from "./screen.ts";
import { leaveDuring, leaveFor, restart } from "../phone.ts";
import {
  changeFoodUnsaved,
  comment,
  enterPoints,
  giveDetails,
  goInHistory,
  payWithGiftCard,
  redeemDealVoucher,
  redeemTicketVoucher,
  replacePopcorn,
  signIn,
  takePopcorn,
} from "./forms.ts";
import type { Guest } from "./forms.ts";

/** What a guest can do now. */
interface Step {
  /** The control that the guest needs for it, by its name in the `Screen`. */
  control?: RegExp;
  /** What else has to be true. */
  when?: (screen: Screen) => boolean;
  /** By default the guest taps the control. */
  take?: (guest: Guest) => Promise<unknown>;
  /** How often guests do it compared with the others. Default: 1. */
  weight?: number;
  /** How often guests do it who just want their ticket. Default: never. */
  onward?: number;
  /** How much more often guests who know what they want do it on their way. Default: no more. */
  errand?: number;
  /** Whether those guests rather go on. */
  isDone?: (screen: Screen) => boolean;
}

/** By keyboard: a tap may enlarge the hall instead, and a ticket may lie beside the screen. */
const pressEnter = ({ control }: Guest) => control.press("Enter");

/** As many as there are tickets without one, or a single one before the tickets are chosen. */
const takeSeats = async ({ page }: Guest) => {
  const counter = page.locator(".wx-seat-picker-counter").filter({ visible: true });
  // A counter that reads "1 / 3" gives 1 chosen and 3 wanted, so two seats are missing. Without a
  // counter, or without digits in it, the defaults 0 and 1 ask for a single seat.
  const [chosen = 0, wanted = 1] = ((await counter.allInnerTexts())[0]?.match(/\d+/g) ?? []).map(
    Number,
  );
  const seats = page
    .locator("[aria-label^='Normal seat'], [aria-label*=' sofa ']")
    .filter({ visible: true });
  const free = seats.and(page.locator("[aria-pressed=false]:not([aria-disabled])"));
  // The locator is looked up anew for each press. A seat that has just been taken is no longer
  // `aria-pressed=false`, so `first()` moves on to the next free one. If the counter is full
  // already, nothing is pressed.
  for (let missing = wanted - chosen; missing > 0; missing--) await free.first().press("Enter");
};

const hasSeats = ({ totals }: Screen) => totals.some((line) => line.startsWith("Seats"));
/**
 * Needs a digit other than zero: "Total €13.75" counts as a price, "Total €0.00" doesn't.
 */
const hasPrice = ({ totals }: Screen) => totals.some((line) => /^Total .*[1-9]/.test(line));

/** Changes their mind about all of it. */
const goHome = async ({ page, rest }: Guest) => {
  const back = page.getByRole("button", { name: "Back", exact: true }).filter({ visible: true });
  // `count()` doesn't wait for anything, so the guest rests after each click. Otherwise the loop
  // could judge a page that is still changing, and stop too early or click once too often.
  while ((await back.count()) > 0) {
    await back.click();
    await rest();
  }
};

/**
 * The end of the pattern leaves out seats that are taken already: "Normal seat A1" matches,
 * "Normal seat A1 (chosen)" doesn't. The step that returns a seat looks for that suffix instead.
 */
const seat = /^(Normal seat|\w+ sofa) \w+$/;

/** Where there is something to lose. */
const hasOrder = ({ path }: Screen) => /\/(tickets|seats|menu|order|details|payment)$/.test(path);

/**
 * The keys are more than text for the log. Each one seeds the random numbers of its step, so a new
 * name changes the walk of a given seed, and the walk also compares some of them. A step with
 * `onward` but no `weight` has weight 0, so wandering guests don't choose it on a whim. A higher
 * share wins more often, because the rank is luck to the power of 1 / share: a luck of 0.25 ranks
 * 0.25 with share 1, and 0.5 with share 2.
 */
export const steps: Record<string, Step> = {
  "opens a film": { control: /^Last Ferry to Sandholm$/, onward: 4 },
  "chooses a showtime": { control: /^\d+:\d\d [AP]M/, onward: 4 },
  "chooses a cinema": { control: /^(Hafenspeicher|Schauburg) .+/, onward: 1 },
  "adds a cinema": { control: /^Add a location$/, onward: 1 },
  "opens Home": { control: /^(Home|Back to home)$/, onward: 0.2, weight: 0.5 },
  "opens Food & drink": { control: /^Food & drink$/, weight: 2, errand: 1 },

  "wants to reserve": { control: /^Make a reservation[^(]*$/ },
  "wants to buy": { control: /^Buy tickets[^(]*$/ },
  "takes seats": { control: seat, take: takeSeats, onward: 4, isDone: hasSeats },
  "returns a seat": {
    control: /^(Normal seat|\w+ sofa) .+\(chosen\)$/,
    take: pressEnter,
    weight: 0.5,
  },
  "adds a ticket": {
    control: /^Increase quantity, (Adult|Child)(?!.*Balcony)/,
    onward: 4,
    weight: 2,
    isDone: hasPrice,
  },
  "removes a ticket": { control: /^Decrease quantity, / },
  proceeds: {
    control:
      /^(Continue|Select tickets|Your details|Checkout|Payment|Done|Choose your (seats|tickets))$/,
    onward: 4,
  },
  "gives their details": {
    control: /^(Given name|Phone number) \(empty\)/,
    take: giveDetails,
    onward: 50,
  },

  "looks at popcorn": {
    control: /^Popcorn, small, sweet/,
    onward: 2,
    // The cart's button shows that there is food already. For a guest who knows what they want,
    // the share then falls to a tenth, from 2 to 0.2, so that they rather go on.
    isDone: ({ controls }) => controls.includes("Open cart"),
  },
  "adds it to the cart": { control: /^Add to cart/, onward: 10 },
  "takes popcorn with options": {
    control: /^Popcorn, large/,
    // The counterpart of the next step, which has the same control. The cart's button decides
    // between them, so a screen offers one of the two at most.
    when: ({ controls }) => !controls.includes("Open cart"),
    take: takePopcorn,
    weight: 2,
    errand: 4,
  },
  "takes it with other options": {
    control: /^Popcorn, large/,
    when: ({ controls }) => controls.includes("Open cart"),
    take: replacePopcorn,
    weight: 3,
    errand: 2,
  },
  "changes their food, and returns without saving it": {
    // Without a `control`, the walk offers a step wherever the app is shown, so `when` has to name
    // the place. There is no element to tap either, and `take` has to find its own way.
    when: ({ path, hasDialog }) => path.endsWith("/payment") && !hasDialog,
    take: changeFoodUnsaved,
    weight: 3,
    errand: 2,
  },
  "comments on their order": { control: /^(Add order comment|Change)$/, take: comment },
  "opens the cart": { control: /^Open cart$/, errand: 10 },
  "removes food from the cart": { control: /^Remove item$/ },
  "looks at the tip": { control: /^Change tip$/, weight: 2, errand: 1 },
  "chooses a tip": { control: /^1[05]%$/, onward: 3 },
  "chooses pickup or delivery": { control: /^(Pickup|Delivery)\b[^(]*$/, weight: 2 },
  "changes menus": { control: /^Change menu$/, weight: 3 },

  "redeems a voucher for a ticket": {
    control: /^Add voucher or card$/,
    take: redeemTicketVoucher,
    weight: 2,
  },
  "redeems a voucher for less": { control: /^Add voucher$/, take: redeemDealVoucher, weight: 2 },
  "pays with all their points": { control: /^Apply €/, weight: 2 },
  "enters an amount of points": {
    control: /^(Select|Change) amount$/,
    take: enterPoints,
    weight: 3,
  },
  "applies their points": { control: /^Apply$/, when: ({ points }) => Boolean(points), weight: 3 },
  "takes a payment back": { control: /^Remove payment/ },
  "accepts the terms": {
    control: /^Yes, I agree to the Terms[^(]*$/,
    onward: 20,
    // The box: the text beside it holds a link.
    take: ({ control }) => control.click({ position: { x: 10, y: 10 } }),
  },
  "opens the form for gift cards": { control: /^Gift cards/, weight: 3, errand: 3 },
  "pays a part by gift card": {
    control: /^Card number \(empty\)$/,
    take: payWithGiftCard("60000010", "1010"),
    weight: 3,
    errand: 5,
  },
  "pays by gift card": {
    control: /^Card number \(empty\)$/,
    take: payWithGiftCard("60000500", "5050"),
    weight: 3,
    errand: 5,
  },
  pays: { control: /^(Pay by card|Kwik|Pay|Pay €.+|Complete order)$/, onward: 5 },
  "takes a card whose bank asks first": { control: /0003/ },
  "declines to pay": { control: /^Decline$/ },
  "closes the payment page": {
    control: /^(Pay|Pay €.+)$/,
    // Closes the page in which the walk has found the control, which need not be the app's own
    // `page`.
    take: ({ shown }) => shown.close(),
    weight: 2,
  },

  "adds food to their ticket": { control: /^Add food$/, weight: 5, errand: 5 },
  "tries again": {
    control: /^(Retry|Try again|OK|Keep my cart|Restart booking|Extend my order time)$/,
    onward: 5,
  },
  "closes what is open": { control: /^(Close modal|Close cart|Cancel|No)$/, onward: 1 },
  "opens their ticket": {
    control: /(Hafenspeicher|Schauburg) .+ x \d/,
    take: pressEnter,
    weight: 2,
    errand: 4,
  },
  "goes back": { control: /^Back\b/, weight: 3, onward: 0.05 },
  "goes all the way back": {
    control: /^Back$/,
    // There they see what it costs.
    when: ({ path }) => path.endsWith("/tickets"),
    take: goHome,
    weight: 0,
    errand: 2,
  },

  "signs in": {
    control: /^Sign in or sign up$/,
    when: hasOrder,
    take: signIn,
  },
  "opens the page to sign in": { control: /^Sign in or sign up$/, when: hasOrder, weight: 0.3 },
  "signs out": { control: /^Sign out$/ },

  "goes back in the browser": { when: hasOrder, take: goInHistory(-1), weight: 0.5 },
  "goes far back in the browser": { when: hasOrder, take: goInHistory(-3) },
  "goes forward in the browser": { when: ({ canGoForward }) => canGoForward, take: goInHistory(1) },
  "goes far forward in the browser": {
    // Unlike the steps back, those forward don't ask for an order in the path: a guest who has
    // gone back may stand on a page before it, and the way forward leads into it again.
    when: ({ canGoForward }) => canGoForward,
    take: goInHistory(3),
    weight: 2,
  },
  "reloads the app": {
    when: hasOrder,
    // Returns as soon as the new document begins to arrive. The walk waits for the app itself when
    // it rests after the step.
    take: ({ page }) => page.reload({ waitUntil: "commit" }),
    weight: 0.3,
  },
  "ends the app and starts it again": {
    when: hasOrder,
    // The walk knows this step by its name: if no mishap came in between, it checks afterwards
    // that an order which the guest has left holds nothing any more.
    take: ({ page }) => restart(page),
  },
  "leaves the app for ten seconds": {
    when: hasOrder,
    take: ({ page }) => leaveFor(page, 10),
    weight: 0.3,
  },
  "leaves the app for a quarter of an hour": {
    when: hasOrder,
    // The clock of the demo chain moves while the guest is away, so the test itself doesn't have
    // to wait for a quarter of an hour.
    take: ({ page, chain }) => leaveDuring(page, () => chain.moveClock({ minutes: 15 })),
  },
};
