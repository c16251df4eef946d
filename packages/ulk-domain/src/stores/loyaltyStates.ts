/*
 * Describes two states of the member programme and creates them with nothing loaded and nobody
 * signed in. Single answers have an entry of their own, while records with ids lie in maps with
 * one entry for each id, so that each record has its own loading state and expiry. The creators
 * are functions because entries and maps are changed in place: each call has to make new ones, or
 * two stores would share them.
 */
import type { Film, Genre } from "../sales-api/contract/films.ts";
import type { Journey } from "../sales-api/contract/completed-orders.ts";
import type { Item } from "../sales-api/contract/items.ts";
import type {
  MemberPaymentCard,
  MemberTransactionsResponse,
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
import { createNotLoaded, createMap } from "./loadable.ts";
import type { LoadableEntry, LoadableMap } from "./loadable.ts";

/** The options in the forms of the member programme, in the server's order. */
export interface LoyaltyMasterDataIds {
  /**
   * The maps have strings as keys, so these numbers must be converted for a lookup: club 7 is
   * found under "7".
   */
  clubIds: number[];
  customPreferenceIds: number[];
  educationLevelIds: string[];
  genreIds: string[];
  interestIds: string[];
  interestContactMethodIds: string[];
  occupationIds: string[];
  siteIds: string[];
}

interface LoyaltyState {
  /**
   * All the lists are in one entry, so they are loaded and expire together. They hold ids only;
   * the records themselves belong in the maps below.
   */
  masterData: LoadableEntry<LoyaltyMasterDataIds>;
  /**
   * The type promises no fields, so a reader has to narrow the payload before using one.
   */
  friendConfiguration: LoadableEntry<object>;
  memberPhotoRequirements: LoadableEntry<object>;
  /**
   * Unlike the maps below, this is a single entry around a plain record: its films share one
   * loading state and one expiry. A change has to go through the entry with a new record, since
   * writing into the payload notifies nobody.
   */
  memberWatchlistFilmsById: LoadableEntry<Record<string, MemberWatchlistFilm>>;
  /** Of the signed-in member. */
  memberHash?: string;
  /** The last e-mail address that was checked, encrypted, and whether it was free. */
  emailAvailability?: { lastValidatedEmail: string; isAvailable: boolean };

  balanceTypesById: LoadableMap<BalanceType>;
  clubLevelsById: LoadableMap<ClubLevel>;
  clubsById: LoadableMap<Club>;
  customPreferencesById: LoadableMap<CustomPreference>;
  /**
   * Four of the maps hold MemberChoice, so the compiler doesn't notice when one of them is used
   * for another.
   */
  educationLevelsById: LoadableMap<MemberChoice>;
  filmsById: LoadableMap<Film>;
  genresById: LoadableMap<Genre>;
  interestContactMethodsById: LoadableMap<MemberChoice>;
  interestsById: LoadableMap<MemberChoice>;
  itemsById: LoadableMap<Item>;
  occupationsById: LoadableMap<MemberChoice>;
  showtimesById: LoadableMap<Showtime>;
  /** Those of transactions have their time zone too. */
  sitesById: LoadableMap<Pick<Site, "id" | "name"> & Partial<Pick<Site, "ianaTimeZoneName">>>;
  subscriptionsById: LoadableMap<Subscription>;
  ticketTypesById: LoadableMap<TicketType>;
}

export const createLoyaltyState = (): LoyaltyState => ({
  masterData: createNotLoaded(),
  friendConfiguration: createNotLoaded(),
  memberPhotoRequirements: createNotLoaded(),
  memberWatchlistFilmsById: createNotLoaded(),
  memberHash: undefined,
  emailAvailability: undefined,
  balanceTypesById: createMap(),
  clubLevelsById: createMap(),
  clubsById: createMap(),
  customPreferencesById: createMap(),
  educationLevelsById: createMap(),
  filmsById: createMap(),
  genresById: createMap(),
  interestContactMethodsById: createMap(),
  interestsById: createMap(),
  itemsById: createMap(),
  occupationsById: createMap(),
  showtimesById: createMap(),
  sitesById: createMap(),
  subscriptionsById: createMap(),
  ticketTypesById: createMap(),
});

interface TemporaryLoyaltyDomainStore {
  isMemberSignedIn: boolean;
  /** The server has ended the session of the member who was signed in last. */
  hasSessionEnded: boolean;
  member: LoadableEntry<Member>;
  memberRewards: LoadableEntry<MemberReward[]>;
  memberPaymentCards: LoadableEntry<MemberPaymentCard[]>;
  memberTicketRedemptionCards: LoadableEntry<TicketRedemptionCard[]>;
  /** All pages that were loaded so far. */
  memberTransactions: LoadableEntry<Pick<MemberTransactionsResponse, "results" | "hasMoreResults">>;
  /**
   * The two entries are independent: one list can be loaded, or fail, without the other.
   */
  memberJourneys: { current: LoadableEntry<Journey[]>; past: LoadableEntry<Journey[]> };
  /**
   * Each entry holds the whole list for one showtime. An empty list with the state Success is an
   * answer, while NotLoaded means that nothing is known yet.
   */
  memberRewardAvailabilitiesByShowtimeId: LoadableMap<MemberRewardAvailability[]>;
  rewardsById: LoadableMap<Reward>;
  memberWatchedFilmsByYear: LoadableMap<Film[]>;
}

export const createLoyaltyTemporaryState = (): TemporaryLoyaltyDomainStore => ({
  isMemberSignedIn: false,
  hasSessionEnded: false,
  member: createNotLoaded(),
  memberRewards: createNotLoaded(),
  memberPaymentCards: createNotLoaded(),
  memberTicketRedemptionCards: createNotLoaded(),
  memberTransactions: createNotLoaded(),
  memberJourneys: { current: createNotLoaded(), past: createNotLoaded() },
  memberRewardAvailabilitiesByShowtimeId: createMap(),
  rewardsById: createMap(),
  memberWatchedFilmsByYear: createMap(),
});
