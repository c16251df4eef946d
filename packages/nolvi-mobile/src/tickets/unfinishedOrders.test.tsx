/*
 * Checks the list of unfinished orders: its older format, additions at the same time, removal, and
 * recovery after a failed write.
 */
import { PersistentStorageKeys, setPreference } from "nolvi-mobile-core/device";
import { expect, it, vi } from "vitest";
import {
  addUnfinishedOrder,
  getUnfinishedOrders,
  removeUnfinishedOrder,
} from "./unfinishedOrders.ts";

it("knows each order, and who buys it, until the server says how it has ended", async () => {
  // As an earlier version has stored it.
  await setPreference(PersistentStorageKeys.orderId, ["snack"]);
  // Started together, yet none may be lost. The second call adds the missing buyer, the third
  // can't replace mira, and the last finds the snack already there.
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
  // Only the first removal shortens the list, so only one caller learns that it ended the order.
  expect(await removeUnfinishedOrder("booking")).toBe(false);
  expect(await getUnfinishedOrders()).toEqual([{ id: "snack" }]);
});

it("knows the next order although the storage was full for the last", async () => {
  const full = vi.spyOn(Storage.prototype, "setItem").mockImplementation(() => {
    throw new Error("The storage is full.");
  });
  await expect(addUnfinishedOrder("booking")).rejects.toThrow("full");
  full.mockRestore();
  // A rejected change must not hold up those after it.
  await addUnfinishedOrder("dinner");
  expect(await getUnfinishedOrders()).toContainEqual({ id: "dinner" });
});
