import { expect, it } from "vitest";
import { installLifecycle } from "./lifecycle.ts";

it.each([
  { what: "swapped silently", before: ["DidEnter"], events: true },
  {
    what: "swapped after it was swiped halfway off",
    before: ["DidEnter", "WillLeave"],
    events: true,
  },
  { what: "gone already", before: ["DidEnter", "WillLeave", "DidLeave"], events: false },
])("a page that is $what gets the events $events", async ({ before, events }) => {
  const root = document.createElement("div");
  root.innerHTML = '<p class="ion-page"></p><p class="ion-page ion-page-hidden"></p>';
  const [films, home] = root.children;
  installLifecycle(root);
  for (const name of before) films!.dispatchEvent(new CustomEvent(`ionView${name}`));

  const heard: string[] = [];
  films!.addEventListener("ionViewDidLeave", () => heard.push("Films left"));
  home!.addEventListener("ionViewDidEnter", () => heard.push("Home entered"));
  home!.classList.remove("ion-page-hidden");
  films!.classList.add("ion-page-hidden");
  await Promise.resolve();
  expect(heard).toEqual(events ? ["Home entered", "Films left"] : []);
});
