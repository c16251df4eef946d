/*
 * Feeds the completed order list with made-up orders to show it as a list, as a carousel, expired,
 * empty and loading. Each example record goes through selectCompletedOrderData, and the results
 * are joined into the one data object that the list expects. The orders are flattened, children
 * after their parent, and the related records of all of them are gathered into common maps.
 */
import { selectCompletedOrderData } from "ulk-domain/order/completion";
import { EntityMap } from "ulk-domain/records";
import { exampleFilms } from "../../browsing/films/exampleFilms.ts";
import { createExampleItem, exampleMoney } from "../../order/exampleOrder.ts";
import { createExampleRecord } from "../exampleRecord.ts";
import type { ExampleRecordFields } from "../exampleRecord.ts";
import type { CompletedOrderListData } from "./CompletedOrderList.defaults.ts";
import { WexelCompletedOrderListComponent } from "./CompletedOrderList.tsx";
import { CompletedOrderListSkeleton } from "./CompletedOrderListSkeleton.tsx";

/**
 * Each argument stands for one order with its related records. Without arguments the orders are
 * empty, which is how the example without orders comes about.
 */
const list = (...all: ExampleRecordFields[]): CompletedOrderListData => {
  // Orders get the ids "order 0", "order 1" and so on, since the list uses the parent's id as key.
  // An id given in the fields wins, because it is spread later.
  const loaded = all.map((fields, index) =>
    selectCompletedOrderData(
      createExampleRecord({ ...fields, order: { id: `order ${index}`, ...fields.order } }),
    ),
  );
  // Several records can bring the same site or item, so the flattened array may hold one id more
  // than once.
  const join = <Entity extends { id: string }>(
    name: string,
    getMap: (data: (typeof loaded)[number]["relatedData"]) => EntityMap<Entity>,
  ) =>
    new EntityMap(
      name,
      loaded.flatMap(({ relatedData }) => [...getMap(relatedData).map.values()]),
      "id",
    );
  // The example orders come without subscriptions, so those two maps are left empty.
  return {
    orders: loaded.flatMap(({ order, childOrders }) => [order, ...childOrders]),
    relatedData: {
      films: join("Film", ({ films }) => films),
      items: join("Item", ({ items }) => items),
      showtimes: join("Showtime", ({ showtimes }) => showtimes),
      sites: join("Site", ({ sites }) => sites),
      subscriptions: new EntityMap("Subscription", []),
      subscriptionBillingOptions: new EntityMap("SubscriptionBillingOption", []),
    },
  };
};

/**
 * The prices add up to 7.5 + 4.5 = 12, the total used wherever this food is ordered. Change them
 * together.
 */
const food = [createExampleItem("popcorn", 7.5), createExampleItem("lemonade", 4.5)];
/**
 * Without showtimes the order has no film to show, so it appears as an order of food alone.
 */
const foodOrder = { showtimes: [], items: food, totalPrice: exampleMoney(12) };
const refundedFood = food.map((line) => ({ ...line, refundStatus: "Refunded" as const }));
/**
 * Every order gets the same address, because an order without one would look disabled.
 */
const config = { orderUrlFactory: () => "#ticket" };

const data = list(
  { startsIn: 150, childOrders: [{ items: food, totalPrice: exampleMoney(12) }] },
  { order: foodOrder },
  { startsIn: 6000, film: exampleFilms.steamer, siteId: "kurhaus" },
);

export const completedOrderListExamples = {
  "Tickets and food": <WexelCompletedOrderListComponent data={data} config={config} />,
  "In a row": (
    <WexelCompletedOrderListComponent data={data} config={{ ...config, mode: "Carousel" }} />
  ),
  "Over, and refunded": (
    <WexelCompletedOrderListComponent
      data={list({ startsIn: -6000 }, { order: { ...foodOrder, items: refundedFood } })}
      config={{ ...config, listType: "Expired" }}
    />
  ),
  "Without orders": (
    <WexelCompletedOrderListComponent
      data={list()}
      events={{ onNoOrdersActionButtonClicked: () => {} }}
    />
  ),
  Loading: <CompletedOrderListSkeleton mode="List" />,
};
