/*
 * Supplies fallback values for responses about members: their details, cards, transactions,
 * watchlist and rewards, and the choices offered in member forms. Films, sites, showtimes, items
 * and ticket types come from the browsing and menu defaults, so a record looks the same wherever
 * it turns up. The order defaults take `balanceType` from here, which is why nothing here may
 * import them in turn.
 */
import type {
  CreateMemberResponse,
  MemberPaymentCardsResponse,
  MemberTicketRedemptionCardsResponse,
  MemberTransactionsResponse,
  MemberWatchlistResponse,
} from "../contract/member-account.ts";
import type {
  BalanceType,
  CustomPreference,
  LoyaltyMasterData,
  Member,
  MemberResponse,
} from "../contract/members.ts";
import type {
  MemberRewardAvailabilitiesResponse,
  MemberRewardsResponse,
  Reward,
} from "../contract/rewards.ts";
import { censorRating, film, showtime, site } from "./browsing.ts";
import type { Defaults } from "./Defaults.ts";
import { item, ticketType } from "./menu.ts";
import { named, optionalText, personal, text } from "./shared.ts";

export const balanceType: Defaults<BalanceType> = { name: text, unitName: optionalText };

/**
 * Handed over uncalled below, as both the current and the future subscription. Calling it there
 * would turn a subscription that may be missing into one that seems to be there.
 */
const memberSubscription = () => ({ billingDetails: {} });

const member: Defaults<Member> = {
  personalDetails: {
    name: {},
    // The function is around the list, so the list itself may be missing, unlike `balances` and
    // `cards` below.
    interestSubscriptions: () => [{ contactMethodIds: [] }],
    contactDetails: { phoneNumbers: [] },
    preferences: { customPreferences: () => [{ customPreferenceOptionIds: [] }] },
  },
  credentials: {},
  // Some members belong to no club.
  clubMembership: () => ({ membershipStartDate: "" }),
  balances: [{ expiries: [] }],
  cards: [],
  subscriptions: () => ({ current: memberSubscription, future: memberSubscription }),
  friends: () => [personal],
};

/**
 * Records that belong to this one member, such as the club or occupation, may be missing. The
 * lists hold what the member's ids refer to.
 */
export const memberResponse: Defaults<MemberResponse> = {
  member: () => member,
  relatedData: {
    balanceTypes: [balanceType],
    club: () => named,
    clubLevel: () => named,
    educationLevel: () => named,
    genres: [named],
    interests: [named],
    interestContactMethods: [named],
    occupation: () => named,
    sites: [named],
    subscriptions: [named],
  },
};
/**
 * Wraps the same shape that reading the current member returns, so a change to `memberResponse`
 * affects both.
 */
export const createMemberResponse: Defaults<CreateMemberResponse> = {
  memberDetails: memberResponse,
};

const customPreference: Defaults<CustomPreference> = {
  name: text,
  options: [named],
  optionQuantityLimit: {},
};

export const loyaltyMasterData: Defaults<LoyaltyMasterData> = {
  clubs: [named],
  customPreferences: [customPreference],
  educationLevels: [named],
  genres: [named],
  interests: [named],
  interestContactMethods: [named],
  occupations: [named],
  sites: [named],
};

export const memberPaymentCardsResponse: Defaults<MemberPaymentCardsResponse> = {
  cards: [{ cardDetails: {} }],
};

export const memberTicketRedemptionCardsResponse: Defaults<MemberTicketRedemptionCardsResponse> = {
  ticketRedemptionCards: [],
  relatedData: { subscriptions: [named] },
};

export const memberTransactionsResponse: Defaults<MemberTransactionsResponse> = {
  results: [{ createdAt: "", balanceAdjustments: [], showtimes: [{ tickets: [] }], items: [] }],
  relatedData: {
    sites: [site],
    films: [film],
    items: [item],
    showtimes: [showtime],
    ticketTypes: [ticketType],
    balanceTypes: [balanceType],
  },
};

/**
 * The entries in `films` get no defaults of their own. Titles and the like are in the related
 * films, which do.
 */
export const memberWatchlistResponse: Defaults<MemberWatchlistResponse> = {
  films: [],
  relatedData: {
    films: [film],
    castAndCrew: [personal],
    censorRatings: [censorRating],
    genres: [named],
  },
};

const reward: Defaults<Reward> = { name: text, description: text, restrictions: [] };

export const memberRewardsResponse: Defaults<MemberRewardsResponse> = {
  memberRewards: [{ availableQuantity: {} }],
  relatedData: { rewards: [reward], items: [item] },
};

export const memberRewardAvailabilitiesResponse: Defaults<MemberRewardAvailabilitiesResponse> = {
  memberRewardAvailabilities: [
    { ticketTypes: [{ availableQuantity: {}, unavailableMessage: optionalText }] },
  ],
};
