import type { Order, PaymentStatus } from "ulk-domain/sales-api/contract";
import type { CaptchaSettings } from "../captcha/widgets.ts";
import type { ChainSize } from "../chain/chain.ts";
import type { LoggedRequest } from "../chain/requestLog.ts";
import type { Interference } from "../chain/switches.ts";
import type { DocumentName } from "../content/documents.ts";
import type { Operation } from "../server/table.ts";

interface WebPaymentSummary {
  orderId: string;
  /** What it takes, or has taken. */
  value: number;
  status: PaymentStatus;
}

type Options = Record<string, string | number | object | undefined>;

/** The controls of a running chain as functions: each calls an address under /demo/. */
export const connect = (url: string, headers: Record<string, string> = {}) => {
  const control = async <T = unknown>(name: string, options: Options = {}): Promise<T> => {
    const query = new URLSearchParams(
      Object.entries(options).flatMap(([key, value]) =>
        value === undefined
          ? []
          : [[key, typeof value === "object" ? JSON.stringify(value) : String(value)]],
      ),
    );
    const response = await fetch(`${url}/demo/${name}?${query}`, { headers });
    if (!response.ok) throw new Error(`${name}: ${await response.text()}`);
    return response.json() as Promise<T>;
  };

  return {
    url,
    /** Sends a request to the sales API: `send("GET films/ferry")`. A form is sent as a form. */
    send: async <T = { errorCode?: number }>(operation: string, body?: object, own = {}) => {
      const [method, path] = operation.split(" ");
      const isForm = body instanceof URLSearchParams;
      const response = await fetch(`${url}/ulkapi/v1/${path}`, {
        method,
        headers: { ...headers, ...(!isForm && { "Content-Type": "application/json" }), ...own },
        body: isForm ? body : body && JSON.stringify(body),
      });
      const text = await response.text();
      const isJson = response.headers.get("content-type") === "application/json";
      return {
        status: response.status,
        headers: response.headers,
        body: (isJson ? JSON.parse(text) : text) as T,
      };
    },
    /** Resets all orders, members and settings of this chain. */
    startAfresh: (size?: ChainSize) => control("start-afresh", { size }),
    /** Moves the chain's clock alone, so that it differs from the phone's. */
    moveClock: (by: { days?: number; hours?: number; minutes?: number }) =>
      control<{ now: string }>("move-clock", by),
    clock: () => control<{ now: string }>("clock"),
    /** Whether responses have a `Date`: many servers hide it from apps of another origin. */
    setDateHeader: (on: boolean) => control("date-header", { on: String(on) }),
    /** Changes the next responses of one operation: delayed before or after the work, with a status, refused, lost, or a web page. */
    interfere: (operation: Operation, how: Partial<Omit<Interference, "operation">>) =>
      control("interfere", { operation, ...how }),
    /** How many times each payment or completion is Pending before it is decided. */
    setPendingAnswers: (count: number) => control("pending-answers", { count }),
    /** Stops an operation between its last check and its first write, until it is released. */
    hold: (operation: Operation) => control("hold", { operation }),
    release: (operation: Operation) => control("release", { operation }),
    /** Without the lock two guests can get the same seat, as on a server without transactions. */
    setLock: (on: boolean) => control("lock", { on: String(on) }),
    /** Sells seats at the cinema's counter. While a write is held, this waits, or takes them with the lock off. */
    takeSeats: (showtimeId: string, ...seatIds: string[]) =>
      control<{ orderId: string }>("take-seats", { showtimeId, seatIds: seatIds.join(",") }),
    /** Whether a payment on the web also takes money if its order is paid already. */
    setDoublePayments: (on: boolean) => control("double-payments", { on: String(on) }),
    /** Every payment that a guest has begun on the web, also for orders that are gone. */
    webPayments: () => control<WebPaymentSummary[]>("web-payments"),
    /** How often a guest's money was taken for an order on the web. */
    countCharges: async (orderId: string) =>
      (await control<WebPaymentSummary[]>("web-payments")).filter(
        (payment) => payment.orderId === orderId && payment.status === "Completed",
      ).length,
    /** The orders in progress and the completed ones, as the till has them. */
    orders: () => control<Order[]>("orders"),
    /** Ends a payment on the web as its provider would; without an order, the last one that was started. */
    settlePayment: (outcome: "Completed" | "Declined", orderId?: string) =>
      control("settle-payment", { outcome, orderId }),
    /** Changes one entry of the chain's content, such as "configuration.loyalty.signIn.isRequired". */
    changeContent: (document: DocumentName, path: string, value: unknown) =>
      control("edit-content", { document, path, value: JSON.stringify(value) }),
    dropContent: (document: DocumentName, path: string) =>
      control("edit-content", { document, path }),
    /** How captchas behave in pages that load their script after this. */
    setCaptcha: (behaviour: CaptchaSettings["behaviour"], delay?: number) =>
      control("captcha", { behaviour, delay }),
    /** Ends the sessions of a member, or without an id of all members. */
    endSession: (member?: string) => control("end-session", { member }),
    /** How many seconds new sessions last, and whether sessions can be refreshed. */
    setMemberTokens: (settings: { life?: number; refreshes?: "allowed" | "refused" }) =>
      control("member-tokens", settings),
    /** From now on the sales server refuses the app tokens that were issued so far, as after a change of its keys. */
    changeKeys: () => control("change-keys"),
    /** All requests that the chain has received, with headers and bodies. */
    requests: () => control<LoggedRequest[]>("requests"),
  };
};
