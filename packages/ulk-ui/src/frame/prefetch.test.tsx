/*
 * Drives the deferral and the prefetch together in a browser whose main thread is kept busy on
 * each frame.
 */
import { expect, onTestFinished, test } from "vitest";
import { addToPrefetch, deferForFirstPage, prefetch, whenFirstPageIsShown } from "./prefetch.ts";

test("what comes late also comes to a phone that is never idle", async () => {
  const steps: string[] = [];
  let isBusy = true;
  const work = () => {
    const end = performance.now() + 40;
    // Blocks the thread for 40 ms, more than two frames at 60 Hz, so that hardly any idle time is
    // left.
    while (performance.now() < end);
    if (isBusy) requestAnimationFrame(work);
  };
  work();
  onTestFinished(() => {
    isBusy = false;
  });
  // Has to come before `whenFirstPageIsShown`, which otherwise resolves at once and proves nothing
  // about the wait.
  deferForFirstPage();
  void whenFirstPageIsShown().then(() => steps.push("first page"));
  addToPrefetch(async () => steps.push("code"));
  void prefetch();
  // `prefetch` ends the deferral before it waits again and runs the added code, hence this order.
  await expect.poll(() => steps).toEqual(["first page", "code"]);
});
