/*
 * Checks the stores as a group, through the real storage wrappers and without mocks. The first
 * test looks at which names end up in session and in local storage, the second at whether changed
 * state is gone after a reset. Both work on the shared `stores` object, so state left by one test
 * would be there for the next.
 */
import { runInAction } from "mobx";
import { expect, it } from "vitest";
import { localStorageOrMemory, sessionStorageOrMemory } from "../records/browserStorage.ts";
import type { KeyValueStorage } from "../records/browserStorage.ts";
import { createLoadable } from "./loadable.ts";
import { hydrateDomainStores, resetDomainStores, stores } from "./stores.ts";

/**
 * A key without "::" gives an empty name, which would show up in the list. Sorting makes the
 * result independent of the order in which storage returns its keys.
 */
const namesIn = (storage: KeyValueStorage) =>
  Array.from(
    { length: storage.length },
    (_, index) => storage.key(index)?.split("::")[1] ?? "",
  ).sort((a, b) => a.localeCompare(b));

it("persists ten of the stores, four of them for the session only", () => {
  resetDomainStores();
  stores.session.setState({ languageTag: "en" });
  stores.notification.setState({ userAcceptedCookiesAt: "2026-01-01" });
  expect(namesIn(sessionStorageOrMemory)).toEqual([
    "filter-domain-store",
    "journey-domain-store",
    "order-domain-store",
    "session-domain-store",
  ]);
  expect(namesIn(localStorageOrMemory)).toEqual([
    "browsing-domain-store",
    "loyalty-domain-store",
    "notification-domain-store",
    "payment-domain-store",
    "sales-data-domain-store",
    "seating-domain-store",
  ]);
});

it("resets all stores to their defaults, also for the next start", () => {
  const { order, orderTemporary, loyaltyTemporary, browsing } = stores;
  runInAction(() => {
    order.data.selections = { ...order.data.selections, siteId: "riverside" };
    orderTemporary.data.inProgressActions.set("a1", "complete-order");
    Object.assign(loyaltyTemporary.data, { isMemberSignedIn: true });
    browsing.data.sitesById.set("s1", createLoadable({ id: "s1" } as never, 30));
  });
  // Hydrating after the reset imitates the next start: anything the reset had left in storage
  // would come back here and fail the expectations.
  resetDomainStores();
  hydrateDomainStores();
  expect(order.data.selections).toMatchObject({ bookingMode: "Paid", siteId: undefined });
  expect(orderTemporary.data.inProgressActions.size).toBe(0);
  expect(loyaltyTemporary.data.isMemberSignedIn).toBe(false);
  expect(browsing.data.sitesById.size).toBe(0);
});
