import { expect } from "../chain.ts";
import type { openNetwork } from "./openNetwork.ts";
import type { startWebKit } from "./startWebKit.ts";

/** The whole text, label or alternative text of an element, or a pattern for it. */
type Name = string | RegExp;

/** Runs in the page. */
const findElement = async (name: string, pattern?: string) => {
  const fits = (text?: string | null) => {
    const line = text?.replaceAll(/\s+/g, " ").trim() ?? "";
    return pattern ? new RegExp(pattern).test(line) : line === name;
  };
  const elements = document.querySelectorAll<HTMLElement>(
    "a, button, h1, img, input, [role=button], [role=img], [role=tab]",
  );
  const found = Array.from(elements).find((element) => {
    const label = (element as HTMLInputElement).labels?.[0]?.innerText;
    // A drawing, as a ticket's code is one, has its title as text.
    const text = element.innerText ?? element.textContent;
    const names = [text, element.ariaLabel, element.getAttribute("alt"), label];
    return names.some(fits) && element.checkVisibility({ visibilityProperty: true });
  });
  // Not only to the edge, where the tab bar would get the tap.
  found?.scrollIntoView({ block: "center", inline: "center" });
  const getPlace = () => JSON.stringify(found?.getBoundingClientRect());
  const place = getPlace();
  // What still moves would be missed.
  await new Promise((resolve) => {
    setTimeout(resolve, 50);
  });
  return place === getPlace() ? found : undefined;
};

/** What a guest does with the app in WebKit. Each step waits until it can be taken. */
export const createPage = (
  send: Awaited<ReturnType<typeof startWebKit>>["send"],
  network: Awaited<ReturnType<typeof openNetwork>>,
) => {
  const evaluate = (run: (...args: never[]) => unknown, ...args: unknown[]) =>
    send("execute/sync", { script: `return (${String(run)})(...arguments)`, args });

  const find = async (name: Name) => {
    const pattern = name instanceof RegExp ? name.source : undefined;
    const element = await evaluate(findElement, name, pattern);
    if (!element) throw new Error(`The page doesn't show ${String(name)}.`);
    return `element/${String(Object.values(element)[0])}`;
  };

  /** Waits until it is there and rests. */
  const see = async (name: Name, timeout = 15_000) => {
    let element = "";
    await expect(async () => {
      element = await find(name);
    }).toPass({ timeout });
    return element;
  };

  /** Taps again, if need be, until the next thing is there: a page that is still coming in ignores taps. */
  const tap = async (name: Name, next?: Name) => {
    let isTapped = false;
    await expect(async () => {
      const isDone = isTapped && next && (await find(next).catch(() => false));
      if (isDone) return;
      const element = await find(name);
      isTapped = true;
      await send(`${element}/click`, {});
      if (next) await see(next, 2000);
    }).toPass({ timeout: 15_000 });
  };

  /** Waits for another page to take the place of this one, as the driver doesn't. */
  const load = (command: string, options: object) =>
    expect(async () => {
      await evaluate(() => void Object.assign(window, { isOld: true }));
      await send(command, options);
      const isOld = () => evaluate(() => "isOld" in window);
      await expect(async () => expect(await isOld()).toBe(false)).toPass({ timeout: 5000 });
    }).toPass({ timeout: 15_000 });

  return {
    evaluate,
    see,
    tap,
    type: async (name: Name, text: string) => send(`${await see(name)}/value`, { text }),
    /** Of the window, in pixels. */
    setHeight: (height: number) => send("window/rect", { width: 450, height }),
    /** By the wheel, in pixels. The driver takes off what it has scrolled before. */
    scroll: (deltaY: number) => {
      const scroll = { type: "scroll", x: 200, y: 150, deltaX: 0, deltaY, duration: 0 };
      return send("actions", { actions: [{ type: "wheel", id: "wheel", actions: [scroll] }] });
    },
    /** As on Playwright's pages. */
    addInitScript: ({ content }: { content: string }) => network.scripts.push(content),
    open: () => load("url", { url: network.url }),
    /** Starts the app anew, as after its process was ended. */
    restart: async () => {
      await evaluate(() => sessionStorage.clear());
      await load("refresh", {});
    },
  };
};
