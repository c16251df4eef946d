/*
 * Checks in which of the phone's two lists, the member's or the guest's, a completed order ends up
 * when the session changes during its request. The demo server's answers are replaced, and one is
 * delayed to make room for the change.
 */
import { mira } from "demo-chain/server";
import { getCompletedOrderRecords, getMemberCompletedOrderRecords } from "nolvi-mobile-core/device";
import { signInMember, signMemberOut } from "ulk-domain/member/session";
import { expect, it } from "vitest";
import { startCinema } from "../../../ulk-ui/src/root/testing/startCinema.ts";
import { storeCompletedOrder } from "./storeCompletedOrder.ts";

const chain = await startCinema();
const getStoredIds = async () => {
  const [ofMember, ofGuest] = [
    await getMemberCompletedOrderRecords(),
    await getCompletedOrderRecords(),
  ];
  return [ofMember, ofGuest].map((records) => records.map(({ order }) => order.id));
};

it("keeps a ticket that arrives after a change of members out of the next one's account", async () => {
  const answer = (id: string, more: { delay?: number; times?: number } = {}) =>
    chain.interfere("GET orders/completed/{orderId}", {
      status: 200,
      body: { order: { id } },
      ...more,
    });
  await signInMember(mira);
  await answer("miras");
  await storeCompletedOrder("miras");
  expect(await getStoredIds()).toEqual([["miras"], []]);

  // What was read in one session is requested again in the next one.
  await answer("late", { delay: 1000, times: 2 });
  // Not awaited yet: the member signs out and in again while the answer is still on its way.
  const storing = storeCompletedOrder("late");
  await signMemberOut();
  await signInMember(mira);
  await storing;
  // Even the same member's new session doesn't get the late order, which goes to the guest's list.
  expect(await getStoredIds()).toEqual([["miras"], ["late"]]);
});
