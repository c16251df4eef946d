import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it } from "vitest";
import { startBookings } from "../booking.fixture.ts";
import { isDiscountAvailable } from "./discounts.ts";
import { loadSiteDiscountAvailability } from "./loadDiscountAvailability.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { startAfresh } = startBookings(chain);
beforeEach(startAfresh);

const operation = "GET sites/{siteId}/discount-availability";

it("takes no discount of another cinema if those of this one can't be loaded", async () => {
  const discountAvailabilities = [{ discountId: "early bird", isAvailable: true }];
  await chain.interfere(operation, { status: 200, body: { discountAvailabilities } });
  await loadSiteDiscountAvailability({ siteId: "hafenspeicher" });
  expect(isDiscountAvailable("early bird")).toBe(true);
  await chain.interfere(operation, { status: 400 });
  await expect(loadSiteDiscountAvailability({ siteId: "schauburg" })).rejects.toThrow();
  expect(isDiscountAvailable("early bird")).toBeUndefined();
});
