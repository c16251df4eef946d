/*
 * Checks whose an order on the phone is after purchases, member lists, sign-ins and updates. The
 * tests run against the real order storage, which is filled anew before each of them; only the
 * request for a single order is mocked. Most results are read as a map from order id to member
 * hash.
 */
import { changeStoredOrders, readStoredOrders } from "nolvi-mobile-core/device";
import type { StoredOrder } from "nolvi-mobile-core/device";
import { takeStamp } from "ulk-domain/records";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import {
  removeOrdersOfOthers,
  storeMemberOrders,
  storeOrder,
  updateStoredOrders,
} from "./changeOrders.ts";
import { storeCompletedOrder } from "./storeCompletedOrder.ts";

/**
 * Hoisted because vi.mock is moved above the imports, where an ordinary constant wouldn't exist
 * yet.
 */
const fetchCompletedOrder = vi.hoisted(() => vi.fn());
vi.mock("../../../ulk-domain/src/order/contents/completedOrders.ts", async (importOriginal) => ({
  ...(await importOriginal<object>()),
  fetchCompletedOrder,
}));

/**
 * Expires a minute from now, so the order isn't over during a test. The time also tells two
 * records of the same id apart.
 */
const record = (id: string) => {
  const order = { id, showtimes: [], expiresAt: new Date(Date.now() + 60_000).toISOString() };
  return { order, linkedOrders: [], relatedData: {} } as never;
};

const readBuyers = async () =>
  Object.fromEntries(
    (await readStoredOrders()).map(({ record: { order }, memberHash }) => [order.id, memberHash]),
  );

/**
 * A second in the past, so that the stored orders are older than the requests in the tests.
 */
const asOf = Date.now() - 1000;

beforeEach(async () => {
  fetchCompletedOrder.mockReset();
  // The three kinds of owner: no hash for a guest, a member's hash, and an empty one where the
  // owner wasn't stored.
  const orders: StoredOrder[] = [
    { record: record("guests"), asOf },
    { record: record("miras"), asOf, memberHash: "mira" },
    { record: record("unknown"), asOf, memberHash: "" },
  ];
  await changeStoredOrders(() => orders);
});

afterEach(() => void vi.useRealTimers());

it("keeps a bought order for whoever has bought it, also when it is stored again", async () => {
  await storeOrder({ record: record("jonas's"), asOf }, "jonas");
  // Jonas's hash is ignored here, as the phone already has this order as a guest's.
  await storeOrder({ record: record("guests"), asOf }, "jonas");
  expect(await readBuyers()).toMatchObject({ "jonas's": "jonas", guests: undefined });
});

// The order with the empty hash depends on isNew: for "mira" it stays with false and goes with
// true.
it.each([
  { next: "the same member", memberHash: "mira", isNew: true, left: ["miras", "guests"] },
  { next: "another member", memberHash: "jonas", isNew: true, left: ["guests"] },
  {
    next: "the member of an update",
    memberHash: "mira",
    isNew: false,
    left: ["miras", "unknown", "guests"],
  },
])("leaves $next only their own orders and those of guests", async (row) => {
  await removeOrdersOfOthers(row.memberHash, row.isNew);
  expect(Object.keys(await readBuyers())).toEqual(row.left);
});

it("counts as a member's what the server lists as theirs, and nothing else", async () => {
  // Its stamp is 500 ms later than that of the list below, so its absence there proves nothing and
  // it stays Mira's. The stored orders are 500 ms older than the list: "miras" and "unknown"
  // aren't in it and become a guest's.
  await storeOrder({ record: record("bought after the request"), asOf: Date.now() }, "mira");
  await storeMemberOrders([record("guests"), record("elsewhere")], Date.now() - 500, "mira");
  expect(await readBuyers()).toEqual({
    guests: "mira",
    elsewhere: "mira",
    "bought after the request": "mira",
    miras: undefined,
    unknown: undefined,
  });
});

it("keeps what has changed while the server was answering, also if the clock was set back", async () => {
  fetchCompletedOrder.mockImplementation(async () => {
    const answer = record("guests");
    await new Promise((resolve) => setTimeout(resolve, 5));
    // Without fake timers this changes only the date, so the timeout above still runs. The
    // update's record now expires about an hour before the answer's, which is how the last line
    // tells which one was kept.
    vi.setSystemTime(Date.now() - 3_600_000);
    await updateStoredOrders([{ record: record("guests"), asOf: takeStamp() }]);
    return answer;
  });
  await storeCompletedOrder("guests");
  const answer: CompletedOrderRecord = await fetchCompletedOrder.mock.results[0]?.value;
  const stored = (await readStoredOrders()).find((order) => order.record.order.id === "guests");
  expect(stored?.record.order.expiresAt).not.toBe(answer.order.expiresAt);
});
