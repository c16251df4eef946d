import type { Film, Genre } from "../sales-api/contract/films.ts";
import type { Journey } from "../sales-api/contract/completed-orders.ts";
import type { Item } from "../sales-api/contract/items.ts";
import type {
  MemberPaymentCard,
  MemberTransactionsAnswer,
  MemberWatchlistFilm,
} from "../sales-api/contract/member-account.ts";
import type {
  BalanceType,
  Club,
  ClubLevel,
  CustomPreference,
  Member,
  MemberChoice,
} from "../sales-api/contract/members.ts";
import type { TicketRedemptionCard } from "../sales-api/contract/redemptions.ts";
import type {
  MemberReward,
  MemberRewardAvailability,
  Reward,
} from "../sales-api/contract/rewards.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import type { Site } from "../sales-api/contract/sites.ts";
import type { Subscription } from "../sales-api/contract/subscriptions.ts";
import type { TicketType } from "../sales-api/contract/tickets.ts";
import { notLoaded } from "./loadable.ts";
import type { Loadable, LoadableMap } from "./loadable.ts";

/** What the forms of the member programme offer, in the order of the server. */
export interface LoyaltyMasterDataIds {
  clubIds: number[];
  customPreferenceIds: number[];
  educationLevelIds: string[];
  genreIds: string[];
  interestIds: string[];
  interestContactMethodIds: string[];
  occupationIds: string[];
  siteIds: string[];
}

export interface LoyaltyState {
  masterData: Loadable<LoyaltyMasterDataIds>;
  friendConfiguration: Loadable<object>;
  memberPhotoRequirements: Loadable<object>;
  memberWatchlistFilmsById: Loadable<Record<string, MemberWatchlistFilm>>;
  /** Of the signed-in member. */
  memberHash?: string;
  /** The last e-mail address that was checked, encrypted, and whether it was free. */
  emailAvailability?: { lastValidatedEmail: string; isAvailable: boolean };

  balanceTypesById: LoadableMap<BalanceType>;
  clubLevelsById: LoadableMap<ClubLevel>;
  clubsById: LoadableMap<Club>;
  customPreferencesById: LoadableMap<CustomPreference>;
  educationLevelsById: LoadableMap<MemberChoice>;
  filmsById: LoadableMap<Film>;
  genresById: LoadableMap<Genre>;
  interestContactMethodsById: LoadableMap<MemberChoice>;
  interestsById: LoadableMap<MemberChoice>;
  itemsById: LoadableMap<Item>;
  occupationsById: LoadableMap<MemberChoice>;
  showtimesById: LoadableMap<Showtime>;
  sitesById: LoadableMap<Pick<Site, "id" | "name">>;
  subscriptionsById: LoadableMap<Subscription>;
  ticketTypesById: LoadableMap<TicketType>;
}

export const defaultLoyaltyState: LoyaltyState = {
  masterData: notLoaded,
  friendConfiguration: notLoaded,
  memberPhotoRequirements: notLoaded,
  memberWatchlistFilmsById: notLoaded,
  memberHash: undefined,
  emailAvailability: undefined,
  balanceTypesById: {},
  clubLevelsById: {},
  clubsById: {},
  customPreferencesById: {},
  educationLevelsById: {},
  filmsById: {},
  genresById: {},
  interestContactMethodsById: {},
  interestsById: {},
  itemsById: {},
  occupationsById: {},
  showtimesById: {},
  sitesById: {},
  subscriptionsById: {},
  ticketTypesById: {},
};

export interface TemporaryLoyaltyDomainStore {
  isMemberSignedIn: boolean;
  member: Loadable<Member>;
  memberRewards: Loadable<MemberReward[]>;
  memberPaymentCards: Loadable<MemberPaymentCard[]>;
  memberTicketRedemptionCards: Loadable<TicketRedemptionCard[]>;
  /** All pages that were loaded so far. */
  memberTransactions: Loadable<Pick<MemberTransactionsAnswer, "results" | "hasMoreResults">>;
  memberJourneys: { current: Loadable<Journey[]>; past: Loadable<Journey[]> };
  memberRewardAvailabilitiesByShowtimeId: LoadableMap<MemberRewardAvailability[]>;
  rewardsById: LoadableMap<Reward>;
  memberWatchedFilmsByYear: LoadableMap<Film[]>;
}

export const defaultLoyaltyTemporaryState: TemporaryLoyaltyDomainStore = {
  isMemberSignedIn: false,
  member: notLoaded,
  memberRewards: notLoaded,
  memberPaymentCards: notLoaded,
  memberTicketRedemptionCards: notLoaded,
  memberTransactions: notLoaded,
  memberJourneys: { current: notLoaded, past: notLoaded },
  memberRewardAvailabilitiesByShowtimeId: {},
  rewardsById: {},
  memberWatchedFilmsByYear: {},
};
