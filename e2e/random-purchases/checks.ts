import type { CompletedOrderRecord } from "../../packages/ulk-domain/src/sales-api/contract/completed-orders.ts";
import type {
  Order,
  OrderResponse,
} from "../../packages/ulk-domain/src/sales-api/contract/orders.ts";
import { runInApp } from "../phone.ts";
import type { Phone } from "./createPhone.ts";
import { getControl } from "./screen.ts";
import type { Screen } from "./screen.ts";

/** What remains of sums, such as -0.0000000001, is 0. */
const formatPrice = (value: number) => `€${(Math.round(value * 100) / 100).toFixed(2)}`;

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

const isWayToPay = /^(Pay by card|Kwik|Complete order)$/;

/** Of the order at the bottom of a page: "Seats A1", or "Total €13.75". */
const getLine = ({ totals }: Screen, label: "Seats" | "Total") =>
  totals.find((line) => line.startsWith(label));

/** "2x Adult": the name twice. */
const listNames = (line: string) => {
  const [, count = 1, name = line] = /^(\d+)x (.+)$/.exec(line) ?? [];
  return Array.from({ length: Number(count) }, () => name);
};

const quote = (comment: string | undefined) => (comment ? [`"${comment}"`] : []);

/** "Popcorn with Paper bag, Sea salt". */
const describeItem = (name: string, details: string[]) =>
  details.length > 0 ? `${name} with ${sort(details)}` : name;

const describeHandOver = (isBrought: boolean) => (isBrought ? "brought to the seat" : "collected");

/** What the payment page shows, with its summary open. */
const listShown = ({ seats, tickets, items, handOver, comment }: Screen) =>
  sort([
    ...listSeats(seats),
    ...tickets.flatMap(listNames),
    ...items.map(([name = "", ...details]) =>
      // Without what they cost.
      describeItem(name, details.map((line) => line.replace(/ \(.*\)$/, "")).flatMap(listNames)),
    ),
    ...(items.length > 0 ? [describeHandOver(/ to your seat/.test(handOver ?? ""))] : []),
    ...quote(comment?.slice(1, -1)),
  ]);

/** What the server's order contains, in the words of `listShown`. */
const listContents = ({ order, relatedData }: OrderResponse | CompletedOrderRecord) => {
  const nameItem = ({ itemId }: { itemId: string }) =>
    relatedData.items.find(({ id }) => id === itemId)!.name.text;
  const { showtimes, items, itemDeliveries } = order;
  const isBrought = itemDeliveries.some(({ method }) => method === "InSeatDelivery");
  return sort([
    ...getSeats(order),
    ...showtimes
      .flatMap(({ tickets }) => tickets)
      .map(
        (line) =>
          relatedData.ticketTypes.find(({ id }) => id === line.ticketTypeId)!.description.text,
      ),
    ...items.map((line) => {
      const extras = (line.modifierGroups ?? []).flatMap(({ modifiers }) => modifiers);
      return describeItem(nameItem(line), [...extras.map(nameItem), ...quote(line.comment)]);
    }),
    ...(items.length > 0 ? [describeHandOver(isBrought)] : []),
    ...quote(itemDeliveries.find((delivery) => delivery.comment)?.comment),
  ]);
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
  /** The total that the guest saw last on their way to pay. */
  let lastPrice: string | undefined;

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
    if (screen.tickets.length + screen.items.length > 0 || place < 0) return screen;
    await (await getControl(page, place)).click();
    return rest();
  };

  return {
    /** What a guest has chosen stays chosen, if they took this step and nothing happened to it. */
    checkChoices: (before: Screen, screen: Screen, step = "") => {
      if (step === "signs in" && screen.path === before.path)
        assertSame("The choice", getLine(before, "Seats"), getLine(screen, "Seats"));
      // From the cart to the payment page, perhaps over others that show no price.
      const isOnWay = /^(proceeds|gives their details)$/.test(step) && !before.hasDialog;
      const price = getLine(screen, "Total");
      if (isOnWay && lastPrice && price && !isOutdated()) assertSame("The price", lastPrice, price);
      lastPrice = price ?? (isOnWay ? lastPrice : undefined);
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
      const total = screen.due ?? getLine(screen, "Total");
      const { id, isSaved } = screen.isApp ? await readOrder() : {};
      if (!id || !total || screen.hasDialog || !(isSaved || isPayment)) return screen;
      const { status, body } = await chain.send<OrderResponse>(`GET orders/${id}`);
      if (status !== 200) {
        // Other pages notice with their next request that an order has expired.
        if (screen.controls.some((name) => isWayToPay.test(name)))
          throw new Error("The guest is asked to pay for an order that is gone.");
        return screen;
      }

      const shownPrice = total.split(" ").at(-1)!;
      const price = isPayment ? getDue(body.order) : body.order.totalPrice.valueIncludingTax;
      if (!isOutdated()) assertSame(`The total on ${screen.path}`, shownPrice, formatPrice(price));
      if (!isPayment) return screen;
      const withSummary = await openSummary(screen);
      const contents = listShown(withSummary);
      if (!isOutdated()) assertSame("The order", contents, listContents(body));
      agreed.set(id, { price: shownPrice, contents });
      return withSummary;
    },

    /** What the guest has applied is paid with points, if nothing happened to it. */
    checkPoints: async ({ points }: Screen, step = "") => {
      const { id } = await readOrder();
      if (!points || step !== "applies their points" || !id || isOutdated()) return;
      const { body } = await chain.send<OrderResponse>(`GET orders/${id}`);
      const paid = body.order?.payments.find(({ type }) => type === "MemberBalance")?.value ?? 0;
      assertSame("The payment with points", formatPrice(Number(points)), formatPrice(paid));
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

    /** Whether the phone has a ticket for each completed order. */
    hasTickets: async () => {
      const stored = await page.evaluate(() =>
        Object.entries(localStorage)
          .filter(([name]) => name.includes("completed-order"))
          .join(),
      );
      return (await chain.orders()).filter(isBoughtInApp).every(({ id }) => stored.includes(id));
    },

    /** Whether an order that the guest has left still holds seats, food or the money of gift cards. */
    hasLeftOrder: async () => {
      const payments = await chain.webPayments();
      // The guest may still pay on a provider's page. The server ends such an order later.
      const isBeingPaid = (orderId: string) =>
        payments.some(
          (payment) => payment.orderId === orderId && /NotStarted|Pending/.test(payment.status),
        );
      // The app doesn't know an order if the response to its creation got lost.
      const hasContents = ({ showtimes, items }: Order) => showtimes.length + items.length > 0;
      return (await chain.orders()).some(
        (order) => order.status !== "Completed" && hasContents(order) && !isBeingPaid(order.id),
      );
    },
  };
};
