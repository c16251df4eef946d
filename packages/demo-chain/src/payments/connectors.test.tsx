/*
 * Tests the payment scripts in a real browser page, with the test in the role of the app. Each
 * case books a ticket, loads the scripts named in the client data, draws the connector and makes a
 * choice. It then compares the response to the token with the payment's status as the chain
 * reports it.
 */
import type { EmbeddedPayment, OrderResponse } from "ulk-domain/sales-api/contract";
import { expect, it, vi } from "vitest";
import { page } from "vitest/browser";
import { findShowtime } from "../controls/guest.ts";
import { startDemoChain } from "../server/browser.ts";

const chain = await startDemoChain();

const send = async <T,>(operation: string, body?: object) =>
  (await chain.send<T>(operation, body)).body;

/** Creates an order with one ticket for tomorrow. */
const book = async () => {
  const { showtime, freeSeats } = await findShowtime(chain);
  const request = { siteId: showtime.siteId, bookingMode: "Paid" };
  const { order } = await send<OrderResponse>("POST orders/standard/booking", request);
  const tickets = [{ ticketTypeId: "adult" }];
  const seats = freeSeats.slice(0, 1);
  await send(`PUT orders/${order.id}/showtimes/${showtime.id}`, { seats, tickets });
  return `orders/${order.id}`;
};

/**
 * Resolves once the script has run, so that its connector is registered before it is looked up.
 */
const loadScript = (src: string) =>
  new Promise((resolve, reject) => {
    const script = Object.assign(document.createElement("script"), { src });
    script.addEventListener("load", resolve);
    script.addEventListener("error", reject);
    document.head.append(script);
  });

interface Callbacks {
  container: HTMLElement;
  onPaymentTokenReceived: (token: string | URLSearchParams) => Promise<void>;
}

type Connector = (parameters: object, callbacks: Callbacks) => { startPayment?: () => void };

/** Draws the payment as the app does. `onResponse` gets the status of the token's request. */
const drawPayment = async (
  order: string,
  webPaymentMethodId: number,
  onResponse: (status: number) => void,
) => {
  const { clientData } = await send<EmbeddedPayment>(`POST ${order}/payments/embedded`, {
    webPaymentMethodId,
  });
  // The scripts can load in any order, as connectors use the SDK only when they are called.
  await Promise.all(
    [...clientData.sdkScriptUrls, ...clientData.connectorScriptUrls].map(loadScript),
  );
  const { wexel } = window as unknown as {
    wexel: { payments: { connector: Record<string, Connector> } };
  };
  return wexel.payments.connector[clientData.connectorFunctionName]?.(
    JSON.parse(clientData.connectorParametersJson),
    {
      container: document.body,
      // The card connector passes `URLSearchParams` and the wallet a string such as `token=...`;
      // `toString` makes both the same form body.
      onPaymentTokenReceived: async (token) => {
        const headers = { "Content-Type": "application/x-www-form-urlencoded" };
        const options = { method: "POST", headers, body: token.toString() };
        // A 302 is visible here only if it has no `Location` header, because `fetch` would
        // otherwise follow it.
        const response = await fetch(clientData.completePaymentUrl, options);
        // The app replaces its own page with the page in such a response.
        if (response.status === 302) document.body.innerHTML = await response.text();
        // Reported after the page was replaced, so a test that has seen the code can look for the
        // bank's page.
        onResponse(response.status);
      },
      ...Object.fromEntries(
        ["onPaymentStarted", "onPaymentButtonStateChanged", "onError"].map((name) => [
          name,
          vi.fn(),
        ]),
      ),
    },
  );
};

it.each([
  { method: 1, choice: /0001/, code: 200, status: "Completed" },
  { method: 1, choice: /0002/, code: 400, status: "Declined" },
  { method: 1, choice: /0003/, code: 302, status: "Pending" },
  { method: 2, choice: /Taler/, code: 200, status: "Completed" },
])("$choice gets $code and $status", async ({ method, choice, code, status }) => {
  const order = await book();
  const onResponse = vi.fn();
  const gateway = await drawPayment(order, method, onResponse);
  await page.getByRole("button", { name: choice }).click();
  // For a card, the click only filled in the number, and this sends it. The wallet's button has
  // already paid, and its gateway has no `startPayment`.
  gateway?.startPayment?.();
  // The token and its response arrive later, hence the polling. The nested list also requires
  // exactly one response.
  await expect.poll(() => onResponse.mock.calls).toEqual([[code]]);
  const payment = await send<EmbeddedPayment>(`GET ${order}/payments/embedded/current`);
  expect(payment.status).toBe(status);
  if (code === 302)
    await expect.element(page.getByRole("heading", { name: "Your bank asks" })).toBeVisible();
});
