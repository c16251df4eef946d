import type { Journey } from "../sales-api/contract/completed-orders.ts";
import type { WebPaymentMethod } from "../sales-api/contract/payments.ts";
import { defaultBrowsingState } from "./browsingStates.ts";
import type { TemporaryBrowsingState } from "./browsingStates.ts";
import { createDomainStore, DomainStoreType } from "./createDomainStore.ts";
import type { FilmFilter, ShowtimeFilter, SubscriptionFilter } from "./Filter.ts";
import type { LoadableMap } from "./loadable.ts";
import { defaultLoyaltyState, defaultLoyaltyTemporaryState } from "./loyaltyStates.ts";
import type { NotificationEntry } from "./NotificationEntry.ts";
import { defaultOrderState, defaultTemporaryOrderState } from "./orderStates.ts";
import { defaultSalesDataState, defaultSeatingState } from "./salesStates.ts";

const { BrowserLocal, BrowserSession, Memory } = DomainStoreType;

interface FilterState {
  filmFilters: Record<string, FilmFilter>;
  showtimeFilters: Record<string, ShowtimeFilter>;
  subscriptionFilters: Record<string, SubscriptionFilter>;
}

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
    defaultState: defaultOrderState,
  }),
  orderTemporary: createDomainStore({ type: Memory, defaultState: defaultTemporaryOrderState }),
  filter: createDomainStore<FilterState>({
    type: BrowserSession,
    name: "filter-domain-store",
    defaultState: { filmFilters: {}, showtimeFilters: {}, subscriptionFilters: {} },
  }),
  giftCardTemporary: createDomainStore<{ giftCardDetails?: object }>({
    type: Memory,
    defaultState: { giftCardDetails: undefined },
  }),
  seating: createDomainStore({
    type: BrowserLocal,
    name: "seating-domain-store",
    defaultState: defaultSeatingState,
  }),
  loyalty: createDomainStore({
    type: BrowserLocal,
    name: "loyalty-domain-store",
    defaultState: defaultLoyaltyState,
  }),
  loyaltyTemporary: createDomainStore({
    type: Memory,
    defaultState: defaultLoyaltyTemporaryState,
  }),
  journey: createDomainStore<JourneyState>({
    type: BrowserSession,
    name: "journey-domain-store",
    defaultState: { journeysByOrderId: {}, journeysById: {}, journeysByReference: {} },
  }),
  browsing: createDomainStore({
    type: BrowserLocal,
    name: "browsing-domain-store",
    defaultState: defaultBrowsingState,
  }),
  browsingTemporary: createDomainStore<TemporaryBrowsingState>({
    type: Memory,
    defaultState: { fenraFilmsForComponent: {} },
  }),
  salesData: createDomainStore({
    type: BrowserLocal,
    name: "sales-data-domain-store",
    defaultState: defaultSalesDataState,
  }),
  /** The language that the guest chose for this session. */
  session: createDomainStore<{ languageTag?: string }>({
    type: BrowserSession,
    name: "session-domain-store",
    defaultState: { languageTag: undefined },
  }),
  notification: createDomainStore<{ userAcceptedCookiesAt?: string }>({
    type: BrowserLocal,
    name: "notification-domain-store",
    defaultState: { userAcceptedCookiesAt: undefined },
  }),
  notificationTemporary: createDomainStore<{ notifications: readonly NotificationEntry[] }>({
    type: Memory,
    defaultState: { notifications: [] },
  }),
  /** By the key of an order type and, for a standard order, a site id. */
  payment: createDomainStore<{ paymentMethodsForQuery: LoadableMap<WebPaymentMethod[]> }>({
    type: BrowserLocal,
    name: "payment-domain-store",
    defaultState: { paymentMethodsForQuery: {} },
  }),
};

export const hydrateDomainStores = () => {
  for (const store of Object.values(stores)) if ("hydrate" in store) store.hydrate();
};

export const resetDomainStores = () => {
  for (const store of Object.values(stores)) store.reset();
};
