import { expect, it } from "vitest";
import {
  addUnfinishedOrder,
  getUnfinishedOrderIds,
  removeUnfinishedOrder,
} from "./unfinishedOrders.ts";

it("knows each order until the server says how it has ended", async () => {
  await Promise.all(["booking", "snack", "booking"].map(addUnfinishedOrder));
  expect(await getUnfinishedOrderIds()).toEqual(["booking", "snack"]);
  expect(await removeUnfinishedOrder("booking")).toBe(true);
  expect(await removeUnfinishedOrder("booking")).toBe(false);
  expect(await getUnfinishedOrderIds()).toEqual(["snack"]);
});
