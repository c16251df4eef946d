import { expect, it } from "vitest";
import { installLifecycle } from "./lifecycle.ts";

it.each([
  { what: "swapped silently", before: ["DidEnter"], told: true },
  {
    what: "swapped after it was swiped halfway off",
    before: ["DidEnter", "WillLeave"],
    told: true,
  },
  { what: "gone already", before: ["DidEnter", "WillLeave", "DidLeave"], told: false },
])("a page that is $what hears of it: $told", async ({ before, told }) => {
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
  expect(heard).toEqual(told ? ["Home entered", "Films left"] : []);
});
