import type { Page, Route } from "@playwright/test";
import { expect, test } from "./chain.ts";
import type { DemoChain } from "./chain.ts";
import {
  acceptTerms,
  button,
  countRequests,
  expectHome,
  leaveFor,
  openStep,
  readPhone,
} from "./phone.ts";

const wait = (milliseconds: number) =>
  new Promise((resolve) => {
    setTimeout(resolve, milliseconds);
  });

const answerLate = async (route: Route) => {
  await wait(3000);
  await route.continue();
};
/** How a guest comes back from the page for cards. */
const goBack = (popup: Page) => popup.goto("/index.html").catch(() => {});
const closeByHand = (popup: Page) => popup.close();

interface CapacitorWindow {
  Capacitor: {
    Plugins: { PaymentView: { notifyListeners: (event: string, data: object) => void } };
  };
}

interface Fault {
  /** What happens to the request. */
  interfere: (route: Route, page: Page) => Promise<unknown>;
  leave?: (popup: Page, page: Page) => Promise<unknown>;
}

const faults: Record<string, Fault> = {
  "is answered late": { interfere: answerLate },
  "loses its answer": {
    interfere: async (route) => {
      await route.fetch();
      await route.abort();
    },
  },
  "is refused": { interfere: (route) => route.fulfill({ status: 400, json: {} }) },
  "finds no network": {
    interfere: async (route, page) => {
      await page.context().setOffline(true);
      await route.abort("internetdisconnected");
      await wait(3000);
      await page.context().setOffline(false);
    },
  },
  "ends with the app": { interfere: (_, page) => page.close() },
  "is late for a guest who closed the view": { interfere: answerLate, leave: closeByHand },
  "is late while the view reports its end twice": {
    interfere: answerLate,
    leave: async (popup, page) => {
      await goBack(popup);
      await page.evaluate(() => {
        const { Plugins } = (window as unknown as CapacitorWindow).Capacitor;
        Plugins.PaymentView.notifyListeners("viewDismissed", {});
      });
    },
  },
};

/**
 * Pays with a card whose bank still asks the guest when they are back in the app. Returns the bank's
 * confirmation.
 */
const payByCard = async (
  page: Page,
  chain: DemoChain,
  orderId: string,
  { leave = goBack }: Fault,
) => {
  const [popup] = await Promise.all([
    page.waitForEvent("popup", { timeout: 5000 }),
    button(page, "Pay by card").click({ timeout: 2000 }),
  ]);
  await popup.getByRole("button", { name: /0003/ }).click({ timeout: 5000 });
  await popup.getByRole("button", { name: /^Pay €/ }).click();
  await expect(popup.getByText("Your bank asks")).toBeVisible();
  const confirmation = wait(4000).then(() => chain.settlePayment("Completed", orderId));
  await leave(popup, page);
  return { confirmation };
};

/** Pays on the page of a provider, which confirms at once. */
const payAtProvider: typeof payByCard = async (page, _chain, _orderId, { leave = goBack }) => {
  const [popup] = await Promise.all([
    page.waitForEvent("popup", { timeout: 5000 }),
    button(page, "Kwik").click({ timeout: 2000 }),
  ]);
  await button(popup, "Pay").click();
  await leave(popup, page);
  return { confirmation: Promise.resolve() };
};

/** The requests between the tap on "Pay" and the stored ticket. */
const steps: Record<string, { url: RegExp; pay?: typeof payByCard }> = {
  "the sum is checked": { url: /orders\/[\w-]{36}$/ },
  "a provider's payment is created": { url: /payments\/redirect$/, pay: payAtProvider },
  "the payment is read": { url: /payments\/embedded\/current$/ },
  "the completion is read": { url: /\/completion$/ },
  "the ticket is stored": { url: /orders\/completed\/[\w-]{36}$/ },
};

for (const [step, { url, pay = payByCard }] of Object.entries(steps))
  for (const [name, fault] of Object.entries(faults)) {
    // The app leaves an order with such a payment alone, until the server ends it.
    if (pay === payAtProvider && name === "ends with the app") continue;
    test(`a guest pays once if ${step} and that ${name}`, async ({ context, chain }) => {
      test.setTimeout(90_000);
      await chain.setDoublePayments(true);
      let page = await context.newPage();
      await page.goto("/");
      await expectHome(page);
      const orderId = await openStep(page, chain, "payment");
      await acceptTerms(page);
      await expect(button(page, "Pay by card")).toBeVisible();
      await context.route(url, (route) => fault.interfere(route, page), { times: 1 });

      const confirmations: Promise<unknown>[] = [];
      /** Does what a guest would do next. */
      const proceed = async () => {
        if (page.isClosed()) {
          page = await context.newPage();
          await page.goto("/");
          await expectHome(page);
        }
        if (page.url().includes(orderId)) await leaveFor(page, 10);
        for (const again of ["Retry", "Try again"])
          // The button may go by itself, once the network is back.
          if (await button(page, again).isVisible())
            await button(page, again).click({ timeout: 2000 });
        if (await button(page, "Pay by card").isEnabled({ timeout: 100 }))
          confirmations.push((await pay(page, chain, orderId, fault)).confirmation);
      };
      const hasEnded = async () =>
        !page.isClosed() &&
        ((await readPhone(page, "completed-order-records")).includes(orderId) ||
          (await countRequests(chain, "DELETE", orderId)) > 0);
      await expect(async () => {
        if (!(await hasEnded())) await proceed().catch(() => {});
        expect(await hasEnded()).toBe(true);
      }).toPass({ timeout: 60_000 });

      // A payment that was begun too much also takes money.
      await Promise.all(confirmations);
      let isStored = false;
      // The page may still be on its way back from the provider.
      await expect(async () => {
        isStored = (await readPhone(page, "completed-order-records")).includes(orderId);
      }).toPass();
      expect(await chain.countCharges(orderId)).toBe(isStored ? 1 : 0);
    });
  }
