/*
 * Creates the one set of stores that holds the state of the domain, and two functions that treat
 * them as a group. Each store is described by where its state lives and by a function that makes
 * its initial state; those kept in browser storage also have a name. The state shapes are either
 * declared here or come from the modules for orders, sales, loyalty and browsing. Hydrating and
 * resetting walk over the same object, so a store added to it is included without further changes.
 */
import type { Journey } from "../sales-api/contract/completed-orders.ts";
import type { WebPaymentMethod } from "../sales-api/contract/payments.ts";
import { createBrowsingState } from "./browsingStates.ts";
import type { TemporaryBrowsingState } from "./browsingStates.ts";
import { createDomainStore, DomainStoreType } from "./createDomainStore.ts";
import type { FilmFilter, ShowtimeFilter, SubscriptionFilter } from "./Filter.ts";
import { createMap } from "./loadable.ts";
import type { LoadableMap, StoreMap } from "./loadable.ts";
import { createLoyaltyState, createLoyaltyTemporaryState } from "./loyaltyStates.ts";
import type { NotificationEntry } from "./NotificationEntry.ts";
import { createGuestState, createOrderState, createTemporaryOrderState } from "./orderStates.ts";
import { createSalesDataState, createSeatingState } from "./salesStates.ts";

/**
 * Session storage ends with the tab and local storage outlasts it, while state in memory is gone
 * after a reload.
 */
const { BrowserLocal, BrowserSession, Memory } = DomainStoreType;

interface FilterState {
  filmFilters: StoreMap<FilmFilter>;
  showtimeFilters: StoreMap<ShowtimeFilter>;
  subscriptionFilters: StoreMap<SubscriptionFilter>;
}

/**
 * The same kind of record under three different keys. The maps are independent: a journey put into
 * one of them is not found through the others.
 */
interface JourneyState {
  journeysByOrderId: LoadableMap<Journey>;
  journeysById: LoadableMap<Journey>;
  journeysByReference: LoadableMap<Journey>;
}

/** All state of the cinema layer. Only actions and loaders write it; selectors read it. */
export const stores = {
  order: createDomainStore({
    type: BrowserSession,
    name: "order-domain-store",
    createState: createOrderState,
  }),
  orderTemporary: createDomainStore({ type: Memory, createState: createTemporaryOrderState }),
  guest: createDomainStore({ type: Memory, createState: createGuestState }),
  filter: createDomainStore<FilterState>({
    type: BrowserSession,
    name: "filter-domain-store",
    // The maps are made inside the function, so two calls never share one. A map created once
    // outside would carry its entries over into a state that should be new.
    createState: () => ({
      filmFilters: createMap(),
      showtimeFilters: createMap(),
      subscriptionFilters: createMap(),
    }),
  }),
  giftCardTemporary: createDomainStore<{ giftCardDetails?: object }>({
    type: Memory,
    createState: () => ({ giftCardDetails: undefined }),
  }),
  seating: createDomainStore({
    type: BrowserLocal,
    name: "seating-domain-store",
    createState: createSeatingState,
  }),
  loyalty: createDomainStore({
    type: BrowserLocal,
    name: "loyalty-domain-store",
    createState: createLoyaltyState,
  }),
  loyaltyTemporary: createDomainStore({
    type: Memory,
    createState: createLoyaltyTemporaryState,
  }),
  journey: createDomainStore<JourneyState>({
    type: BrowserSession,
    name: "journey-domain-store",
    createState: () => ({
      journeysByOrderId: createMap(),
      journeysById: createMap(),
      journeysByReference: createMap(),
    }),
  }),
  browsing: createDomainStore({
    type: BrowserLocal,
    name: "browsing-domain-store",
    storesRecordsLate: true,
    createState: createBrowsingState,
  }),
  browsingTemporary: createDomainStore<TemporaryBrowsingState>({
    type: Memory,
    createState: () => ({
      cancelledShowtimes: createMap(),
      unknownFilms: createMap(),
      fenraFilmsForComponent: createMap(),
    }),
  }),
  salesData: createDomainStore({
    type: BrowserLocal,
    name: "sales-data-domain-store",
    createState: createSalesDataState,
  }),
  /** The language that the guest chose for this session. */
  session: createDomainStore<{ languageTag?: string }>({
    type: BrowserSession,
    name: "session-domain-store",
    // The field is listed although it has no value. `writeText` turns such a field into
    // `[["languageTag"],null,1]`, and `readText` reads the marked null as undefined again.
    createState: () => ({ languageTag: undefined }),
  }),
  notification: createDomainStore<{ userAcceptedCookiesAt?: string }>({
    type: BrowserLocal,
    name: "notification-domain-store",
    createState: () => ({ userAcceptedCookiesAt: undefined }),
  }),
  notificationTemporary: createDomainStore<{ notifications: readonly NotificationEntry[] }>({
    type: Memory,
    // The list is readonly, so a notification is added by setting a new list, not by pushing to
    // this one.
    createState: () => ({ notifications: [] }),
  }),
  /** By the key of an order type and, for a standard order, a site id. */
  payment: createDomainStore<{ paymentMethodsForQuery: LoadableMap<WebPaymentMethod[]> }>({
    type: BrowserLocal,
    name: "payment-domain-store",
    createState: () => ({ paymentMethodsForQuery: createMap() }),
  }),
};

/**
 * Goes through the stores in the order of their declaration and passes over those that have no
 * `hydrate` method.
 */
export const hydrateDomainStores = () => {
  for (const store of Object.values(stores)) if ("hydrate" in store) store.hydrate();
};

/**
 * Includes the stores in memory. If one reset throws, the stores declared after it keep their
 * state.
 */
export const resetDomainStores = () => {
  for (const store of Object.values(stores)) store.reset();
};
