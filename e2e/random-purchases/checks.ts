import type { CompletedOrderRecord } from "../../packages/ulk-domain/src/sales-api/contract/completed-orders.ts";
import type {
  Order,
  OrderResponse,
} from "../../packages/ulk-domain/src/sales-api/contract/orders.ts";
import { leaveFor, restart, runInApp } from "../phone.ts";
import type { Phone } from "./createPhone.ts";
import { getControl } from "./screen.ts";
import type { Screen } from "./screen.ts";

const formatPrice = (value: number) => `€${value.toFixed(2)}`;

const getDue = ({ totalPrice, payments }: Order) =>
  totalPrice.valueIncludingTax - payments.reduce((sum, { value }) => sum + value, 0);

const sort = (texts: string[]) =>
  texts.toSorted((one, other) => one.localeCompare(other)).join(", ");

const getSeats = ({ showtimes }: Order) =>
  showtimes.flatMap(({ seats }) => seats.map(({ rowLabel, seatLabel }) => rowLabel + seatLabel));

/** "F6-F8, K11": F6, F7, F8 and K11. */
const listSeats = (text: string) =>
  [...text.matchAll(/([A-Z]+)(\d+)(?:-\D*(\d+))?/g)].flatMap(([, row, first, last = first]) =>
    Array.from(
      { length: Number(last) - Number(first) + 1 },
      (_, index) => `${row}${Number(first) + index}`,
    ),
  );

/** The seats, the tickets and the food, each as often as it is in the order. */
const listContents = ({ order, relatedData }: OrderResponse | CompletedOrderRecord) => {
  const tickets = order.showtimes.flatMap((showtime) => showtime.tickets);
  return sort([
    ...getSeats(order),
    ...tickets.map(
      (line) =>
        relatedData.ticketTypes.find(({ id }) => id === line.ticketTypeId)!.description.text,
    ),
    ...order.items.map((line) => relatedData.items.find(({ id }) => id === line.itemId)!.name.text),
  ]);
};

/** "2x Adult": the name twice. */
const listNames = (line: string) => {
  const [, count = 1, name = line] = /^(\d+)x (.+)$/.exec(line) ?? [];
  return Array.from({ length: Number(count) }, () => name);
};

/** Members also have tickets from the cinema's counter. */
const isBoughtInApp = ({ status, payments }: Order) =>
  status === "Completed" && payments.every(({ type }) => type !== "CinemaProcessed");

const assertSame = (what: string, shown = "nothing", real = "nothing") => {
  if (shown !== real) throw new Error(`${what}: the guest saw ${shown}, but it is ${real}.`);
};

/** Compares what a guest sees with what the server has, and with what they get in the end. */
export const createChecks = ({ page, chain, rest, isOutdated }: Phone) => {
  /** What the payment page showed last, by the order's id. */
  const agreed = new Map<string, { price: string; contents: string }>();

  const readOrder = () =>
    runInApp(page, ({ stores }) => {
      const { order, selections } = stores.order.data;
      const { showtime, items, itemDeliveries, tip } = selections;
      // The usual tip is chosen without the guest, and saved after the food.
      const hasTip = order?.items?.length === 0 || Boolean(order?.tip);
      return { id: order?.id, isSaved: hasTip && !(showtime ?? items ?? itemDeliveries ?? tip) };
    });

  /** Its lines are drawn once the guest opens it. */
  const openSummary = async (screen: Screen) => {
    const place = screen.controls.indexOf("Order summary");
    if (screen.lines.length > 0 || place < 0) return screen;
    await (await getControl(page, place)).click();
    return rest();
  };

  return {
    /** What a guest has chosen stays chosen. */
    checkChoices: (before: Screen, screen: Screen, keepsSeats = false) => {
      const [chosen, seats] = [before, screen].map(({ totals }) =>
        totals.find((line) => line.startsWith("Seats")),
      );
      if (keepsSeats && screen.path === before.path) assertSame("The choice", chosen, seats);
      // How the guest of a ticket wants to get food: asked there, and part of the next page's path.
      const [, mode] = /^\/food-and-drink\/delivery\/.*\/(\w+)$/.exec(screen.path) ?? [];
      const chosenMode = /^(Pickup|Delivery) \(chosen\)$/m.exec(screen.controls.join("\n"))?.[1];
      // Where there is only one way, the guest has nothing to choose.
      if (mode && chosenMode && before.path.startsWith("/order/"))
        assertSame("The way to get food", mode, chosenMode);
    },

    /** Returns the screen with the order's summary open, if it has one. */
    checkScreen: async (screen: Screen) => {
      const isPayment = screen.due !== undefined;
      const total = screen.due ?? screen.totals.find((line) => line.startsWith("Total"));
      const { id, isSaved } = screen.isApp ? await readOrder() : {};
      if (!id || !total || screen.hasDialog || !(isSaved || isPayment)) return screen;
      const { status, body } = await chain.send<OrderResponse>(`GET orders/${id}`);
      if (status !== 200) {
        // Other pages notice with their next request that an order has expired.
        if (isPayment) throw new Error("The guest is asked to pay for an order that is gone.");
        return screen;
      }

      const shownPrice = total.split(" ").at(-1)!;
      const price = isPayment ? getDue(body.order) : body.order.totalPrice.valueIncludingTax;
      if (!isOutdated()) assertSame(`The total on ${screen.path}`, shownPrice, formatPrice(price));
      if (!isPayment) return screen;
      const withSummary = await openSummary(screen);
      const { seats, lines } = withSummary;
      const contents = sort([...listSeats(seats), ...lines.flatMap(listNames)]);
      if (!isOutdated()) assertSame("The order", contents, listContents(body));
      agreed.set(id, { price: shownPrice, contents });
      return withSummary;
    },

    /** Each payment has bought what the guest saw, and nothing is given away. */
    checkPurchases: async () => {
      const orders = await chain.orders();
      const payments = await chain.webPayments();
      const charges = payments.filter(({ status }) => status === "Completed");
      for (const { orderId, value } of charges) {
        const order = orders.find(({ id }) => id === orderId);
        if (order?.status !== "Completed")
          throw new Error(`The guest has paid ${formatPrice(value)}, and gets nothing for it.`);
        if (charges.filter((other) => other.orderId === orderId).length > 1)
          throw new Error("The guest has paid twice.");
        assertSame("The price", agreed.get(orderId)?.price, formatPrice(value));
      }
      for (const { id, booking, items } of orders.filter(isBoughtInApp)) {
        if (booking.mode === "Paid") {
          const { body } = await chain.send<CompletedOrderRecord>(`GET orders/completed/${id}`);
          assertSame("The purchase", agreed.get(id)?.contents, listContents(body));
        } else if (items.length > 0)
          throw new Error("The kitchen prepares food that nobody has paid.");
      }
    },

    /** Whatever went wrong, the tickets are there when the guest returns to the app. */
    checkTickets: async () => {
      await leaveFor(page, 10);
      await rest();
      const stored = await page.evaluate(() =>
        Object.entries(localStorage)
          .filter(([name]) => name.includes("completed-order"))
          .join(),
      );
      for (const { id } of (await chain.orders()).filter(isBoughtInApp))
        if (!stored.includes(id)) throw new Error("The phone has no ticket for a completed order.");
    },

    /** The next start frees what the guest has left behind, with the money of gift cards. */
    checkNextStart: async () => {
      await restart(page);
      await rest();
      const payments = await chain.webPayments();
      for (const { id, status, showtimes, items } of await chain.orders()) {
        // The guest may still pay on a provider's page. The server ends such an order later.
        const isBeingPaid = payments.some(
          (payment) => payment.orderId === id && /NotStarted|Pending/.test(payment.status),
        );
        // The app doesn't know an order if the response to its creation got lost.
        const isEmpty = showtimes.length + items.length === 0;
        if (status !== "Completed" && !isBeingPaid && !isEmpty)
          throw new Error("An order that the guest has left still holds what is in it.");
      }
    },
  };
};
