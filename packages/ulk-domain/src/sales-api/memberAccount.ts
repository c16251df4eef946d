/*
 * Maps each thing a signed-in member can do to one request, grouped by subject. The addresses say
 * `members/current`, so no member id is passed and the session decides whose data it is. Reads
 * with a known shape pass defaults, while those typed `unknown` leave it to the caller to check
 * what came. Writes with refusals worth telling apart go through `failAs`; the others pass the
 * failure on as it is. `countsOnce` marks requests that must not be sent a second time.
 */
import type { JourneysResponse } from "./contract/completed-orders.ts";
import {
  AddFriendFromCodeError,
  CreateFriendCodeError,
  CreateFutureRecurringPaymentCardError,
  SetFutureRecurringSubscriptionError,
  SetPhotoError,
  SetSubscriptionSharingError,
  UpdateEmailError,
  UpdateMemberDetailsError,
  UpdatePasswordError,
  UpdateUsernameError,
} from "./contract/errors/members.ts";
import type {
  MemberPaymentCardsResponse,
  MemberTicketRedemptionCardsResponse,
  MemberTransactionsResponse,
  MemberWatchlistResponse,
} from "./contract/member-account.ts";
import type { MemberPersonalDetails } from "./contract/members.ts";
import type {
  MemberRewardAvailabilitiesResponse,
  MemberRewardsResponse,
} from "./contract/rewards.ts";
import {
  memberPaymentCardsResponse,
  memberRewardAvailabilitiesResponse,
  memberRewardsResponse,
  memberTicketRedemptionCardsResponse,
  memberTransactionsResponse,
  memberWatchlistResponse,
} from "./defaults/members.ts";
import { journeysResponse } from "./defaults/orders.ts";
import type { Transport } from "./createTransport.ts";
import { failAs } from "./failures.ts";
import { path } from "./path.ts";
import { untilSettled } from "./pollingConfigurations.ts";
import { countsOnce } from "./withCaptcha.ts";

/** What the signed-in member has and can change. */
export const memberAccount = ({ get, getOrder, post, put, delete: remove }: Transport) => ({
  update: {
    /** Takes all details, the unchanged ones too. */
    setPersonalDetails: (body: MemberPersonalDetails, captchaResponse?: string) =>
      put(path`members/current/personal-details`, body, countsOnce(captchaResponse)).catch(
        failAs(UpdateMemberDetailsError),
      ),
    // Email, password and username are each changed by a request of their own that includes the
    // current password, so they can't be saved together with the personal details.
    setEmail: (body: { email: string; currentPassword: string }, captchaResponse?: string) =>
      put(path`members/current/credentials/email`, body, countsOnce(captchaResponse)).catch(
        failAs(UpdateEmailError),
      ),
    setPassword: (body: { password: string; currentPassword: string }, captchaResponse?: string) =>
      put(path`members/current/credentials/password`, body, countsOnce(captchaResponse)).catch(
        failAs(UpdatePasswordError),
      ),
    setUsername: (body: { username: string; currentPassword: string }, captchaResponse?: string) =>
      put(path`members/current/credentials/username`, body, countsOnce(captchaResponse)).catch(
        failAs(UpdateUsernameError),
      ),
    // Takes no captcha response, and unlike the other updates isn't marked to be sent just once.
    setPhoto: (body: object) => put(path`members/current/photo`, body).catch(failAs(SetPhotoError)),
  },
  paymentCards: {
    getAll: () =>
      get<MemberPaymentCardsResponse>(path`members/current/payment-cards`, {
        defaults: memberPaymentCardsResponse,
      }),
    // Without defaults, so a missing `cardDetails` stays missing here, though `getAll` fills it
    // in.
    getById: (cardId: string) => get<unknown>(path`members/current/payment-cards/${cardId}`),
    // The inner `remove` is the transport's delete, not this property: an arrow function in an
    // object literal gets no name of its own to call. The same goes for the other `remove` entries
    // below.
    remove: (cardId: string) => remove(path`members/current/payment-cards/${cardId}`, countsOnce()),
    setPrimary: (body: object) => put(path`members/current/payment-cards/primary`, body),
    // The result has no declared shape here. Callers have to say what they expect of it.
    createEmbedded: (body: object) => post(path`members/current/payment-cards/embedded`, body),
  },
  rewards: {
    getAll: () =>
      get<MemberRewardsResponse>(path`members/current/rewards`, {
        defaults: memberRewardsResponse,
      }),
    // Depends on the showtime as well as the member, so an answer for one showtime can't be reused
    // for another. Without a query, `queryParams` is undefined.
    getAvailabilitiesForShowtime: (showtimeId: string, query?: object) =>
      get<MemberRewardAvailabilitiesResponse>(
        path`members/current/reward-availability/by-showtime/${showtimeId}`,
        { defaults: memberRewardAvailabilitiesResponse, queryParams: query },
      ),
  },
  subscriptions: {
    // The address alone says what to do, so the body is an empty object. Marked to be sent once,
    // as it changes how the subscription is paid.
    setWexelAsSubscriptionPaymentProvider: () =>
      put(
        path`members/current/subscriptions/current/billing/payment-provider/wexel`,
        {},
        countsOnce(),
      ),
    // Success here doesn't mean that the subscription exists yet. `getFutureRecurringCreation`
    // below waits for the outcome, so call it afterwards.
    setFutureRecurring: (body: object) =>
      post(path`members/current/subscriptions/future-recurring`, body).catch(
        failAs(SetFutureRecurringSubscriptionError),
      ),
    // For the card of the present subscription. The next method is for a future one, with a
    // different address and an error family of its own.
    createRecurringPaymentCard: (body: object) =>
      post(path`members/current/subscriptions/recurring/payment-card/embedded`, body),
    createFutureRecurringPaymentCard: (body: object) =>
      post(path`members/current/subscriptions/future-recurring/payment-card/embedded`, body).catch(
        failAs(CreateFutureRecurringPaymentCardError),
      ),
    /** Waits until the server has set up the subscription, or has failed to. */
    getFutureRecurringCreation: () =>
      get<unknown>(path`members/current/subscriptions/future-recurring/creation`, {
        pollingConfiguration: untilSettled,
      }),
    reactivateCurrent: () => post(path`members/current/subscriptions/current/reactivate`, {}),
    // Concerns the current subscription. A future one has its own address and isn't touched by
    // this request.
    cancelCurrent: () => remove(path`members/current/subscriptions/current`),
  },
  ticketRedemptionCards: {
    getAll: () =>
      get<MemberTicketRedemptionCardsResponse>(path`members/current/ticket-redemption-cards`, {
        defaults: memberTicketRedemptionCardsResponse,
      }),
  },
  transactions: {
    // Both values are required, so the caller does the paging. With pages of 20, the third is `{
    // limit: 20, offset: 40 }`.
    get: (query: { limit: number; offset: number }) =>
      get<MemberTransactionsResponse>(path`members/current/transactions`, {
        defaults: memberTransactionsResponse,
        queryParams: query,
      }),
  },
  journeys: {
    // Uses `getOrder`, as the journeys module does, and fills in the completed orders and their
    // related data. Past journeys below use the plain `get` and have no defaults, so the two
    // results can't be treated alike.
    getCurrent: () =>
      getOrder<JourneysResponse>(path`members/current/journeys/current`, {
        defaults: journeysResponse,
      }),
    getPast: (query?: object) =>
      get<unknown>(path`members/current/journeys/past`, { queryParams: query }),
  },
  completedOrders: {
    // Takes no query, whereas the expired orders below accept one.
    getActive: () => get<unknown>(path`members/current/completed-orders/active`),
    getExpired: (query?: object) =>
      get<unknown>(path`members/current/completed-orders/expired`, { queryParams: query }),
  },
  friends: {
    // One member creates a code, and another passes it to `addFromCode`. Each step has its own
    // error family, since they are refused for different reasons.
    createCode: (body: object) =>
      post(path`members/current/friend-code`, body).catch(failAs(CreateFriendCodeError)),
    addFromCode: (body: object) =>
      post(path`members/current/friends/code`, body).catch(failAs(AddFriendFromCodeError)),
    remove: (friendId: string) => remove(path`members/current/friends/${friendId}`),
    // Set for one friend at a time, so sharing with several takes a request for each.
    setSubscriptionSharing: (friendId: string, body: object) =>
      put(path`members/current/friends/${friendId}/subscription-sharing`, body).catch(
        failAs(SetSubscriptionSharingError),
      ),
  },
  watchedFilms: {
    get: (query?: object) =>
      get<unknown>(path`members/current/watched-films`, { queryParams: query }),
  },
  watchlistFilms: {
    // Returns entries and films apart: the film's title and rating have to be looked up in the
    // related data.
    getAll: () =>
      get<MemberWatchlistResponse>(path`members/current/watchlist-films`, {
        defaults: memberWatchlistResponse,
      }),
    // The film id goes in the body here, but in the address when removing. Both are marked to be
    // sent once.
    add: (body: { filmId: string }) =>
      post(path`members/current/watchlist-films`, body, countsOnce()),
    remove: (filmId: string) =>
      remove(path`members/current/watchlist-films/${filmId}`, countsOnce()),
  },
});
