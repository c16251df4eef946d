/*
 * Tests the life of an order from its creation to its customer, against a demo server that the
 * tests share. Many cases are races: a response is delayed, the order is abandoned, completed or
 * created again meanwhile, and the late response must not change what the stores have by then.
 * Stores, settings and logged errors are reset before each test, but the server's list of requests
 * isn't, so cancellations are compared with a count taken earlier.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, describe, expect, it, vi } from "vitest";
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import type { Member } from "../../sales-api/contract/members.ts";
import { resetDomainStores } from "../../stores/stores.ts";
import { startBookings } from "../booking.fixture.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { abandonOrder, clearOrderState } from "./abandonOrder.ts";
import { createStandardOrder } from "./createOrder.ts";
import { getOrder, hasOrder, hasOrderCustomer } from "./currentOrder.ts";
import { isOrderActionInProgress } from "./inProgressActions.ts";
import {
  getOrderCustomer,
  loadOrderCustomer,
  setOrderCustomer,
  toOrderCustomer,
  updateOrderCustomerFromMember,
} from "./orderCustomer.ts";
import { reloadOrder } from "./reloadOrder.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
startBookings(chain);

const logged = vi.spyOn(console, "error").mockReturnValue();
beforeEach(() => {
  resetDomainStores();
  configurationSettings.reset();
  logged.mockClear();
});

const site = { siteId: "hafenspeicher" };
const creation = "POST orders/standard/booking";
const cancellations = async () =>
  (await chain.requests()).filter(({ operation }) => operation === "DELETE orders/{orderId}");

describe("an order", () => {
  it("is created once, and disables its controls meanwhile", async () => {
    const created = createStandardOrder(site);
    // Checked before anything is awaited: the action has to be registered in the same turn as the
    // tap, or a control could be used again.
    expect(isOrderActionInProgress()).toBe(true);
    expect((await created).booking.mode).toBe("Paid");
    expect(isOrderActionInProgress()).toBe(false);
    // The order is in the store by now, so the first guard refuses this call before it registers
    // an action or sends a request.
    await expect(createStandardOrder(site)).rejects.toMatchObject({
      errorCode: 40225,
      message: "Cannot create standard order. Order has already been created.",
    });
  });

  it("is not created without a cinema", async () => {
    await expect(createStandardOrder({ siteId: "" })).rejects.toThrow(
      "Cannot create standard order. Provided siteId is invalid.",
    );
    // The log names the argument that was refused, which the message for the caller words
    // differently.
    expect(String(logged.mock.lastCall)).toContain("createStandardOrder siteId");
  });

  it("enables the controls again when the server fails", async () => {
    // The action has to be released on failure too, or the controls would stay disabled.
    await chain.interfere(creation, { status: 500 });
    await expect(createStandardOrder(site)).rejects.toMatchObject({ statusCode: 500 });
    expect(isOrderActionInProgress()).toBe(false);
  });

  it("that is created after its guest has left is cancelled", async () => {
    const before = (await cancellations()).length;
    // The delay keeps the order out of the store when the guest leaves. abandonOrder then has no
    // ID to cancel, so the one cancellation counted below comes from discarding the late response.
    await chain.interfere(creation, { delay: 100 });
    const created = createStandardOrder(site);
    abandonOrder();
    await expect(created).rejects.toMatchObject({ errorCode: 40224 });
    expect(hasOrder()).toBe(false);
    await expect.poll(async () => (await cancellations()).length).toBe(before + 1);
  });

  it("is created once by two taps", async () => {
    const before = (await cancellations()).length;
    // Neither call finds an order in the store yet, so both pass the first guard. The order that
    // is stored first stays; the other call is rejected with 40224 and its order is cancelled,
    // which adds exactly one to the count.
    const [first, second] = [createStandardOrder(site), createStandardOrder(site)];
    const created = await Promise.any([first, second]);
    await expect(Promise.all([first, second])).rejects.toMatchObject({ errorCode: 40224 });
    expect(getOrder()).toEqual(created);
    await expect.poll(async () => (await cancellations()).length).toBe(before + 1);
  });

  // Both ways of ending count, as they differ: abandonOrder also resets the running actions, while
  // clearOrderState leaves them registered.
  it.each([
    { what: "abandoned", end: abandonOrder },
    { what: "completed", end: clearOrderState },
  ])("that is $what isn't restored by a late response", async ({ end }) => {
    await createStandardOrder(site);
    // Holds the reload back until the next order is there, so that its response belongs to an
    // order that has ended.
    await chain.interfere("GET orders/{orderId}", { delay: 100 });
    const reloaded = reloadOrder();
    end();
    const next = await createStandardOrder(site);
    await expect(reloaded).rejects.toMatchObject({ errorCode: 40224 });
    expect(getOrder()).toEqual(next);
  });

  it("has a customer, who is stored on the server", async () => {
    await createStandardOrder(site);
    expect(await loadOrderCustomer()).toBeUndefined();
    await setOrderCustomer({ name: { givenName: "Lena" }, email: "lena@post.example" });
    expect(hasOrderCustomer()).toBe(true);
    expect(await loadOrderCustomer()).toMatchObject({ email: "lena@post.example" });

    const reading = "GET orders/{orderId}/customer";
    // Delays the answer, not the arrival. The poll below makes sure that the read has reached the
    // server before the new email is saved, so the outdated answer comes last and must not replace
    // it.
    await chain.interfere(reading, { answerDelay: 300 });
    const outdated = loadOrderCustomer();
    await expect.poll(async () => (await chain.requests()).at(-1)?.operation).toBe(reading);
    await setOrderCustomer({ name: { givenName: "Lena" }, email: "lena@work.example" });
    await outdated;
    expect(getOrderCustomer()).toMatchObject({ email: "lena@work.example" });
  });
});

it("takes a member's new details, but keeps what they have changed for the order", async () => {
  setOrderSettings({ autofillMemberDetails: true });
  // Has just the fields that this test needs, hence the cast.
  const memberWith = (givenName: string, email: string) =>
    ({ personalDetails: { name: { givenName } }, credentials: { email } }) as Member;
  const former = memberWith("Mira", "mira@post.example");
  await createStandardOrder(site);
  // The name is still the member's own, so it follows the change from Mira to Maria. The email
  // already differs from the member's former one, so it counts as the guest's choice and stays.
  await setOrderCustomer({ ...toOrderCustomer(former, false), email: "mira@work.example" });
  await updateOrderCustomerFromMember(former, memberWith("Maria", "maria@post.example"));
  expect(getOrderCustomer()).toMatchObject({
    name: { givenName: "Maria" },
    email: "mira@work.example",
  });
});

describe("a member as customer", () => {
  // The number repeats the type, so the expected number tells which phone was picked.
  const phone = (type: string) => ({ type, number: type });
  // Home wins although Work is listed first; without a Home phone another one is taken, and
  // without any the number is empty.
  it.each([
    { phones: ["Work", "Home"], number: "Home" },
    { phones: ["Fax"], number: "Fax" },
    { phones: [], number: "" },
  ])("with the phones $phones is called on '$number'", ({ phones, number }) => {
    const member = {
      personalDetails: {
        name: { givenName: "Mira", familyName: "Halvorsen" },
        contactDetails: { phoneNumbers: phones.map(phone) },
      },
      credentials: {},
    } as unknown as Member;
    // The member has no email here, which gives an empty string.
    expect(toOrderCustomer(member, true)).toEqual({
      name: { givenName: "Mira", familyName: "Halvorsen" },
      email: "",
      phoneNumber: number,
      preferences: { languageTag: "en" },
      taxDetails: { name: "Mira Halvorsen", number: "" },
    });
  });
});
