import { PersistentStorageKeys, setPreference } from "nolvi-mobile-core/device";
import { expect, it } from "vitest";
import {
  addUnfinishedOrder,
  getUnfinishedOrders,
  removeUnfinishedOrder,
} from "./unfinishedOrders.ts";

it("knows each order, and who buys it, until the server says how it has ended", async () => {
  // As an earlier version has stored it.
  await setPreference(PersistentStorageKeys.orderId, ["snack"]);
  await Promise.all([
    addUnfinishedOrder("booking"),
    addUnfinishedOrder("booking", "mira"),
    addUnfinishedOrder("booking", "jonas"),
    addUnfinishedOrder("snack"),
  ]);
  expect(await getUnfinishedOrders()).toEqual([
    { id: "snack" },
    { id: "booking", memberHash: "mira" },
  ]);
  expect(await removeUnfinishedOrder("booking")).toBe(true);
  expect(await removeUnfinishedOrder("booking")).toBe(false);
  expect(await getUnfinishedOrders()).toEqual([{ id: "snack" }]);
});
