/*
 * Runs the browser's `PaymentView` with a fake payment window and the real modal. `openView`
 * listens to the three events and starts the payment; a test then changes the shared `page` or
 * presses cancel, and `open` notices this through its polling or the modal's dismissal. Awaiting
 * `end` ensures that the event has been sent before it is checked.
 */
import { afterEach, expect, it, vi } from "vitest";
import { PaymentView, PaymentViewEvent, PaymentViewType } from "./PaymentView.ts";

const { Embedded, Redirect, AddMemberPaymentCard } = PaymentViewType;
const { PaymentComplete, AddMemberPaymentCardComplete, ViewDismissed } = PaymentViewEvent;

/**
 * On the app's own origin, so only the lack of a "root" element in `emptyPage` tells it from a
 * page that is back.
 */
const bank = { href: `${location.origin}/bank` };
const emptyPage = document.implementation.createHTMLDocument();
const appPage = document.implementation.createHTMLDocument();
appPage.body.innerHTML = '<div id="root"></div>';

/**
 * One object for all tests, read anew at each look of the polling. `close` is a mock and leaves
 * `closed` as it is.
 */
const page = { closed: false, close: vi.fn(), location: bank, document: emptyPage };
const comeBack = (query = "") => {
  page.location = { href: `${location.origin}/index.html${query}` };
  page.document = appPage;
};
const closeWindow = () => {
  page.closed = true;
};
const pressCancel = () => document.querySelector<HTMLElement>("[id^=payment-cancel-]")?.click();

/**
 * Listens before it opens, so that no event is missed, and resets what the test before changed in
 * `page`.
 */
const openView = async (
  type: PaymentViewType,
  memberAuthToken = "",
  url = "https://shop.example/pay?orderId=1",
) => {
  Object.assign(page, { closed: false, location: bank, document: emptyPage });
  const onEvent = vi.fn();
  const listeners = await Promise.all(
    [PaymentComplete, AddMemberPaymentCardComplete, ViewDismissed].map((event) =>
      PaymentView.addListener(event, (answer) => onEvent(event, answer)),
    ),
  );
  // The plugin's instance is shared, so the listeners are removed even when opening fails.
  const end = PaymentView.open({
    url,
    type,
    memberAuthToken,
    translations: {
      okLabel: "Leave",
      cancelLabel: "Stay",
      closeWarningTitle: "Sure?",
      closeWarningMessage: "Your payment is in progress",
      connectorName: "<b>Bank & Co</b>",
    },
    theme: {
      headerTextColor: "#ffffff",
      headerBackgroundColor: "#000000",
      screenBackgroundColor: "#ffffff",
      loadingIndicator: "#888888",
      statusBarStyle: "Dark",
    },
  }).finally(() => listeners.forEach(({ remove }) => void remove()));
  // `end` is wrapped in an object because an async function that returned the bare promise would
  // wait for the payment to end.
  return { onEvent, end };
};

/**
 * Cancel exists only once the modal is drawn; pressed earlier, `pressCancel` would do nothing and
 * the test would hang.
 */
const sheet = () => vi.waitUntil(() => document.querySelector("ion-modal.show-modal"), 10_000);
afterEach(() => vi.restoreAllMocks());

// Only a redirect needs a "token" in its query to succeed: without one it gives `success: false`,
// while an embedded payment gives true. `undefined` stands for an event without a response.
it.each([
  ["a payment page that is back", Embedded, comeBack, PaymentComplete, true],
  [
    "a redirect payment that went well",
    Redirect,
    () => comeBack("?token=1"),
    PaymentComplete,
    true,
  ],
  ["a redirect payment that failed", Redirect, comeBack, PaymentComplete, false],
  ["a new card", AddMemberPaymentCard, comeBack, AddMemberPaymentCardComplete, true],
  ["a window closed by hand", Embedded, closeWindow, ViewDismissed, undefined],
  ["a guest who cancels", Redirect, pressCancel, ViewDismissed, undefined],
] as const)("tells of %s", async (_name, type, act, event, success) => {
  vi.spyOn(window, "open").mockReturnValue(page as never);
  vi.spyOn(window, "confirm").mockReturnValue(true);
  const { onEvent, end } = await openView(type);
  await sheet();
  expect(onEvent).not.toHaveBeenCalled();
  act();
  await end;
  const answer = success === undefined ? {} : { response: JSON.stringify({ type, success }) };
  expect(onEvent.mock.calls).toEqual([[event, answer]]);
  expect(document.querySelector("ion-modal")).toBeNull();
});

it("goes on when the guest would rather not leave, and knows the member", async () => {
  const open = vi.spyOn(window, "open").mockReturnValue(page as never);
  const ask = vi.spyOn(window, "confirm").mockReturnValue(false);
  const { onEvent, end } = await openView(Embedded, "a/b");
  expect((await sheet())?.querySelector("ion-title")?.textContent).toBe("<b>Bank & Co</b>");
  pressCancel();
  expect(ask).toHaveBeenCalledWith("Your payment is in progress");
  comeBack();
  await end;
  expect(onEvent).toHaveBeenCalledOnce();
  // The token is encoded twice: "a/b" becomes "a%2Fb", then setting the query parameter turns "%"
  // into "%25".
  expect(open.mock.calls[0]?.[0]).toBe(
    "https://shop.example/pay?orderId=1&nolviMemberAuthToken=a%252Fb",
  );
});

it("fails when the browser opens no window", async () => {
  vi.spyOn(window, "open").mockReturnValue(null);
  // The error comes before the modal is created, so none is left behind.
  await expect((await openView(Embedded)).end).rejects.toThrow("windowProxy not found");
  expect(document.querySelector("ion-modal")).toBeNull();
});

it("opens no address that would run code in the app", async () => {
  const open = vi.spyOn(window, "open").mockReturnValue(page as never);
  const { end } = await openView(Redirect, "", "javascript:alert(document.domain)");
  await expect(end).rejects.toThrow("no web address");
  expect(open).not.toHaveBeenCalled();
});
