/*
 * Plays Ionic's part by hand to check which lifecycle events `installLifecycle` sends by itself.
 * Plain paragraphs serve as pages in an outlet, dispatched `ionView…` events give them a past, and
 * toggling the hidden class swaps them. The listeners under test go in before that past is
 * dispatched, or they would not know which pages were entered. Each check awaits a microtask
 * first, because a MutationObserver reports only after the running code has ended.
 */
import { expect, it, vi } from "vitest";
import { installLifecycle } from "./lifecycle.ts";

const hide = "ion-page-hidden";

it.each([
  { what: "swapped silently", before: ["DidEnter"], expected: ["Home entered", "Films left"] },
  {
    what: "swapped after it was swiped halfway off",
    before: ["DidEnter", "WillLeave"],
    expected: ["Home entered", "Films left"],
  },
  {
    what: "hidden before the next one is there",
    before: ["DidEnter"],
    isNextLate: true,
    expected: ["Films left", "Home entered"],
  },
  {
    what: "gone, as Ionic moves the next one in",
    before: ["DidEnter", "WillLeave", "DidLeave"],
    isNextMoving: true,
    expected: [],
  },
])("tells of a page that is $what", async ({ before, isNextLate, isNextMoving, expected }) => {
  const root = document.createElement("div");
  root.innerHTML = `<ion-router-outlet><p class="ion-page"></p><p class="ion-page ${hide}"></p></ion-router-outlet>`;
  const [films, home] = root.firstElementChild!.children;
  installLifecycle(root);
  const heard: string[] = [];
  for (const name of before) films!.dispatchEvent(new CustomEvent(`ionView${name}`));
  if (isNextMoving) home!.dispatchEvent(new CustomEvent("ionViewWillEnter"));

  // Added after the setup events, so that `heard` holds only what `installLifecycle` sends.
  films!.addEventListener("ionViewDidLeave", () => heard.push("Films left"));
  home!.addEventListener("ionViewDidEnter", () => heard.push("Home entered"));
  // The await splits the swap into two reports: Films leaves while no page is shown, so Home
  // counts as late when it appears.
  if (isNextLate) {
    films!.classList.add(hide);
    await Promise.resolve();
  }
  // Both changes arrive in one report. Home's record does nothing while Films is still active; the
  // record of Films then enters Home before Films has left.
  home!.classList.remove(hide);
  films!.classList.add(hide);
  await Promise.resolve();
  expect(heard).toEqual(expected);
});

it("doesn't tell of a page that is only shown while a late one moves in over it", async () => {
  const root = document.createElement("div");
  root.innerHTML = '<ion-router-outlet><p class="ion-page"></p></ion-router-outlet>';
  const [payment] = root.firstElementChild!.children;
  installLifecycle(root);
  // "WillEnter" makes the page known and "DidEnter" makes it active. Hiding it ends only the
  // second, so showing it again stays silent.
  for (const name of ["WillEnter", "DidEnter"])
    payment!.dispatchEvent(new CustomEvent(`ionView${name}`));
  payment!.classList.add(hide);
  await Promise.resolve();
  const onEntered = vi.fn();
  payment!.addEventListener("ionViewDidEnter", onEntered);
  payment!.classList.remove(hide);
  await Promise.resolve();
  expect(onEntered).not.toHaveBeenCalled();
});
