import type { Page } from "@playwright/test";
import type { DemoChain } from "../chain.ts";
import { leaveFor, restart } from "../phone.ts";
import { createRandom } from "../random.ts";
import { createChecks } from "./checks.ts";
import { createPhone } from "./createPhone.ts";
import { disturbRequests } from "./mishaps.ts";
import { getControl } from "./screen.ts";
import type { Screen } from "./screen.ts";
import { steps } from "./steps.ts";

/** How many steps the guest takes before they just want their ticket, and how many before each further one. */
const wanderingSteps = 40;
const furtherSteps = 15;
/** How many they are ready to take then. */
const patience = 60;
/** How often a guest does something else than what leads on: most can go wrong where they pay. */
const getWhimShare = ({ path }: Screen) => (path.endsWith("/payment") ? 0.6 : 0.25);
/** How often a late request arrives after a step. */
const lateShare = 0.1;

/** How many guests know what they want: they do nothing twice, and so get further in the same time. */
const decidedShare = 1 / 3;

/** Chooses among the steps that the screen offers. */
const createGuest = (seed: number) => {
  const isDecided = createRandom(seed, "decided").random() < decidedShare;
  /** They also choose the same showtime again. */
  const habit = createRandom(seed, "habit").random();
  const all = Object.entries(steps).map(([name, step]) => {
    const chance = createRandom(seed, name);
    // Half of them, so that one guest pays in all ways, and another one never leaves the app.
    return { name, step, ...chance, hasWhim: chance.choose([true, false]), count: 0 };
  });
  return (screen: Screen, isOnward: boolean) => {
    const possible = all.flatMap((one) => {
      const { step, random, choose, hasWhim, count } = one;
      const luck = random();
      const places = screen.controls.flatMap((name, place) =>
        step.control?.test(name) ? place : [],
      );
      const { weight = step.onward ? 0 : 1, onward = 0, errand = 0 } = step;
      // Nobody has the same whim all the time.
      const whim = hasWhim ? weight / (1 + count) : 0;
      const errands = (onward + errand) * (step.isDone?.(screen) ? 0.1 : 1);
      const plan = isDecided ? errands : onward;
      const share = isOnward ? plan : whim;
      const isOffered = step.control ? places.length > 0 : screen.isApp;
      if (share === 0 || !isOffered || step.when?.(screen) === false) return [];
      return {
        one,
        place: isDecided ? places[Math.floor(habit * places.length)] : choose(places),
        rank: luck ** (1 / share),
      };
    });
    const next = possible.toSorted((first, second) => second.rank - first.rank)[0];
    if (next) next.one.count++;
    return next && { ...next.one, place: next.place };
  };
};

/**
 * Sends a guest through the app who taps at random, and compares what they see with what they get. They leave it
 * after some purchases.
 */
export const walk = async (
  page: Page,
  chain: DemoChain,
  seed: number,
  purchases: number,
  log: (line: string) => void,
) => {
  const { random } = createRandom(seed);
  // The second sells the same food at other prices, with other options.
  const siteId = createRandom(seed, "cinema").choose(["hafenspeicher", "schauburg"]);
  const phone = await createPhone(page, chain, siteId);
  const checks = createChecks(phone);
  const chooseStep = createGuest(seed);
  let network = await disturbRequests(phone, seed, log);
  let screen: Screen;

  /** What the app does behind its pages takes a moment, and longer if something happens again. */
  const waitUntil = async (isDone: () => Promise<boolean>, problem: string) => {
    for (let count = 0; !(await isDone()); count++) {
      if (count === 5) throw new Error(problem);
      screen = await phone.rest();
      if (network.recover()) return;
    }
  };
  const checkStart = () =>
    waitUntil(
      async () => !(await checks.hasLeftOrder()),
      "An order that the guest has left still holds what is in it.",
    );

  const takeStep = async (isWandering: boolean) => {
    const isOnward = !isWandering || random() > getWhimShare(screen);
    const next = chooseStep(screen, isOnward) ?? (isWandering && chooseStep(screen, !isOnward));
    if (!next)
      throw new Error(`${screen.path} offers no way on, only: ${screen.controls.join(", ")}.`);
    const { name, step, place } = next;
    log(
      `${name}${place === undefined ? "" : `: "${screen.controls[place]!.slice(0, 50)}"`} on ${screen.path}`,
    );

    const before = screen;
    const shown = phone.getShown();
    const control = await getControl(shown, place ?? -1);
    const tap = () => control.click();
    const { take = tap } = step;
    let problem: unknown;
    await take({ page, chain, shown, control, rest: phone.rest, choose: next.choose }).catch(
      (error: unknown) => {
        problem = error;
      },
    );
    screen = await phone.rest();
    const hasMishap = network.recover();
    // A reload may have taken the page away.
    if (problem && !hasMishap) throw problem;

    screen = await checks.checkScreen(screen);
    checks.checkChoices(before, screen, hasMishap ? undefined : name);
    if (screen.isApp && !hasMishap) await checks.checkPoints(before, name);
    await checks.checkPurchases();
    if (screen.isApp && !(await checks.hasTickets())) {
      log("  The guest leaves the app, and returns for their ticket");
      await leaveFor(page, 10);
      await waitUntil(checks.hasTickets, "The phone has no ticket for a completed order.");
    }
    if (name === "ends the app and starts it again" && !hasMishap) await checkStart();
    // While the guest pays on the provider's page, only the server could refuse it.
    if (phone.late.length > 0 && random() < lateShare && screen.isApp) {
      log("  The late request arrives");
      await phone.deliverLate();
    }
  };

  const countCompleted = async () =>
    (await chain.orders()).filter(({ status }) => status === "Completed").length;

  await page.goto("/", { waitUntil: "commit" });
  screen = await phone.rest();
  for (let purchase = 0; purchase < purchases; purchase++) {
    if (purchase > 0) network = await disturbRequests(phone, seed + purchase, log);
    for (let count = 0; count < (purchase > 0 ? furtherSteps : wanderingSteps); count++)
      await takeStep(true);
    await network.stop();
    log("The guest just wants a ticket now");
    const before = await countCompleted();
    for (let count = 0; (await countCompleted()) === before; count++) {
      if (count === patience) throw new Error("The guest gets no ticket.");
      await takeStep(false);
    }
  }
  await restart(page);
  await phone.rest();
  await checkStart();
};
