import { fork } from "node:child_process";
import { once } from "node:events";
import { join } from "node:path";
import { chromium } from "playwright";
import { launchOptions } from "../../playwright.config.ts";

interface Message {
  id?: number;
  result: {
    result: { value: unknown };
    exceptionDetails?: { exception: { description: string } };
  };
}

interface Trace {
  traceEvents: { name: string; tts: number }[];
}

interface Conditions {
  /** In milliseconds, for each request. */
  latency: number;
  /** In megabits a second. */
  bandwidth: number;
  /** How many times slower the processor is than this machine's. */
  slowdown?: number;
}

/** With a mouse, the app would draw buttons to scroll with. */
const finger =
  "--blink-settings=primaryPointerType=2,availablePointerTypes=2,primaryHoverType=1,availableHoverTypes=1";

const screen = { width: 390, height: 844, deviceScaleFactor: 2, mobile: true };

/**
 * Resolves once the page has computed nothing for two seconds: the end of a start would hold up a tap by chance. On a
 * slow network, all that comes late is loaded only after a minute, so it waits for "resource" only if told to. Runs in
 * the page.
 */
export const rest = async (signs = ["longtask"]) => {
  let busyUntil = performance.now();
  const observer = new PerformanceObserver((list) => {
    for (const { startTime, duration } of list.getEntries())
      busyUntil = Math.max(busyUntil, startTime + duration);
  });
  for (const type of signs) observer.observe({ type, buffered: true });
  while (performance.now() < busyUntil + 2000)
    await new Promise((resolve) => setTimeout(resolve, 100));
  observer.disconnect();
};

/**
 * A browser with its own storage, as small and slow as a phone. Not one of Playwright's pages: those record a stack
 * for each error and request, which parses the whole program again and disables the code cache.
 */
export const createPhone = async ({ latency, bandwidth, slowdown = 1 }: Conditions) => {
  const browser = await chromium.launch({
    ...launchOptions,
    args: [...launchOptions.args, finger],
  });
  const session = await browser.newBrowserCDPSession();
  const answers = new Map<number, (message: Message) => void>();
  session.on("Target.receivedMessageFromTarget", ({ message }) => {
    const answer = JSON.parse(message) as Message;
    if (answer.id !== undefined) answers.get(answer.id)?.(answer);
  });

  const slowProcesses = new Set<number>();
  /** Each page has a process of its own. */
  const slowDownPages = async () => {
    if (slowdown === 1) return;
    const { processInfo } = await session.send("SystemInfo.getProcessInfo");
    for (const { type, id } of processInfo) {
      if (type !== "renderer" || slowProcesses.has(id)) continue;
      slowProcesses.add(id);
      const slowDown = fork(join(import.meta.dirname, "slowDown.js"), [id, slowdown].map(String));
      // It takes as long to start as a bare page does, which would be drawn at full speed meanwhile.
      await once(slowDown, "message");
    }
  };

  const bytesPerSecond = (bandwidth * 1_000_000) / 8;
  const network = {
    offline: false,
    latency,
    downloadThroughput: bytesPerSecond,
    uploadThroughput: bytesPerSecond,
  };

  /** `prepare` runs in the page before anything else. */
  const open = async (url: string, prepare: string) => {
    const { targetId } = await session.send("Target.createTarget", { url: "about:blank" });
    const { sessionId } = await session.send("Target.attachToTarget", { targetId });
    const send = (method: string, params: object = {}) =>
      new Promise<Message>((resolve) => {
        const id = answers.size;
        answers.set(id, resolve);
        const message = JSON.stringify({ id, method, params });
        void session.send("Target.sendMessageToTarget", { sessionId, message });
      });
    await send("Page.enable");
    await send("Page.addScriptToEvaluateOnNewDocument", { source: prepare });
    await send("Emulation.setDeviceMetricsOverride", screen);
    await slowDownPages();
    // Without keeping what arrives, which would hold up the page for a tenth of a second.
    await send("Network.enable", { maxTotalBufferSize: 0, maxResourceBufferSize: 0 });
    await send("Network.emulateNetworkConditions", network);
    await send("Page.navigate", { url });
    return {
      /** Runs a function in the page, and waits for it. Its result must fit into JSON. */
      ask: async <Value>(read: () => Value) => {
        const expression = `(${String(read)})()`;
        const params = { expression, returnByValue: true, awaitPromise: true };
        const { result } = await send("Runtime.evaluate", params);
        if (result.exceptionDetails) throw new Error(result.exceptionDetails.exception.description);
        return result.result.value as Awaited<Value>;
      },
      loseNetwork: () => send("Network.emulateNetworkConditions", { ...network, offline: true }),
      close: () => session.send("Target.closeTarget", { targetId }),
    };
  };

  const startClock = () => browser.startTracing(undefined, { categories: ["blink.user_timing"] });

  /**
   * In milliseconds, how long a page has computed from its latest `performance.mark("start")` to each other mark since
   * `startClock`. Seconds that pass would make a ratio depend on the machine: frames are as long everywhere, and the
   * page waits for the browser's other processes.
   */
  const readClock = async () => {
    const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as Trace;
    const times: Record<string, number> = {};
    let startedAt = NaN;
    // In microseconds.
    for (const { name, tts } of traceEvents) {
      if (name === "start") startedAt = tts;
      times[name] = (tts - startedAt) / 1000;
    }
    return times;
  };
  return { open, startClock, readClock, close: () => browser.close() };
};
