// How long the app computes to open a ticket at the door, with thirty orders, with and without a network.
import { buyTickets, findShowtime } from "../../packages/demo-chain/src/controls/guest.ts";
import { connect } from "../../packages/demo-chain/src/controls/connect.ts";
import { PersistentStorageKeys } from "../../packages/nolvi-mobile-core/src/storageKeys.ts";
import { median, report } from "./measure.ts";
import { createPhone, rest } from "./phone.ts";
import { serveApp, serveBarePage, timeBarePage } from "./serve.ts";

const orders = 30;
const starts = 5;

const origin = await serveApp();
const chain = connect(origin);
await chain.startAfresh();
const { showtime, freeSeats } = await findShowtime(chain);
const orderIds: string[] = [];
for (const seatId of freeSeats.slice(0, orders))
  orderIds.push(await buyTickets(chain, showtime.id, [seatId]));

const waitForHome = async () => {
  while (!document.querySelector(".nm-mobile-home-page a[href*='/order/']")) {
    if (performance.now() > 60_000) throw new Error("Home has no ticket.");
    await new Promise(requestAnimationFrame);
  }
};

/** Taps the first ticket, and waits until its code is painted inside the screen. */
const openTicket = async () => {
  const ticket = document.querySelector<HTMLElement>(".nm-mobile-home-page a[href*='/order/']")!;
  const tappedAt = performance.now();
  performance.mark("start");
  ticket.click();
  for (;;) {
    await new Promise(requestAnimationFrame);
    // Waiting isn't in the figure, and nobody at the door should wait for a network.
    if (performance.now() > tappedAt + 3000) throw new Error("The ticket doesn't open.");
    const page = document.querySelector(".nm-completed-order-page:not(.ion-page-invisible)");
    const code = page?.querySelector(".wx-barcode")?.getBoundingClientRect();
    if (code && code.height > 0 && code.right <= innerWidth && code.bottom <= innerHeight) break;
  }
  // After the frame.
  const { port1, port2 } = new MessageChannel();
  await new Promise((resolve) => {
    port1.onmessage = resolve;
    port2.postMessage(undefined);
  });
  performance.mark("code");
};

const phone = await createPhone({ latency: 170, bandwidth: 9 });
// The first start stores the tickets, as if the app had been closed while the guest paid.
const preferences = {
  [PersistentStorageKeys.orderId]: orderIds,
  [PersistentStorageKeys.hasRequestedNotificationPermissions]: true,
};
const first = await phone.open(
  origin,
  `for (const [key, value] of Object.entries(${JSON.stringify(preferences)}))
    localStorage.setItem("CapacitorStorage." + key, JSON.stringify(value));`,
);
await new Promise((resolve) => setTimeout(resolve, 20_000));
await first.close();

const barePageUrl = await serveBarePage();
for (const isOffline of [false, true]) {
  const times: number[] = [];
  const barePages: number[] = [];
  for (let start = 0; start < starts; start += 1) {
    const page = await phone.open(origin, "");
    await page.ask(waitForHome);
    await page.ask(rest);
    if (isOffline) {
      await page.loseNetwork();
      await page.ask(rest);
    }
    await phone.startClock();
    await page.ask(openTicket);
    const { code = NaN } = await phone.readClock();
    times.push(code);
    await page.close();
    barePages.push(await timeBarePage(barePageUrl));
  }
  const name = `A ticket's code${isOffline ? " without a network" : ""}`;
  report(name, median(times), median(barePages), 1.15);
}
process.exit();
