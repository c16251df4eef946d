/*
 * Describes the traffic of a member's account: signing in, creating and deleting a member, and
 * reading payment cards, redemption cards, past transactions and the watchlist. Transactions and
 * watchlist entries hold little more than ids, and the full records come beside them in
 * relatedData, so a reader joins the two by id. The sign-in and delete requests are flat objects
 * whose first field names the case, and the caller has to fill the optional fields that go with
 * it.
 */
import type { CastAndCrewMember, CensorRating, Film, Genre } from "./films.ts";
import type { Item } from "./items.ts";
import type {
  BalanceType,
  MemberResponse,
  MemberCredentials,
  MemberPersonalDetails,
} from "./members.ts";
import type { TicketRedemptionCard } from "./redemptions.ts";
import type { Showtime } from "./showtimes.ts";
import type { Site } from "./sites.ts";
import type { Subscription } from "./subscriptions.ts";
import type { TicketType } from "./tickets.ts";

export const GrantType = {
  Password: "password",
  RefreshToken: "refresh_token",
  DeviceToken: "device_token",
} as const;
/**
 * Built from the values and not from the keys, because the two differ: GrantType.RefreshToken is
 * "refresh_token", which keyof alone would reject in favour of "RefreshToken".
 */
export type GrantType = (typeof GrantType)[keyof typeof GrantType];

export const MemberAuthenticationType = {
  None: "None",
  Token: "Token",
  Cookie: "Cookie",
} as const;
export type MemberAuthenticationType = keyof typeof MemberAuthenticationType;

export const DeleteMemberValidationType = {
  ValidatePassword: "ValidatePassword",
  None: "None",
} as const;
export type DeleteMemberValidationType = keyof typeof DeleteMemberValidationType;

/** Sent as a form, without empty values. */
export interface SignInRequest {
  /**
   * Decides which optional fields below matter; the compiler accepts a "password" grant even when
   * password is absent.
   */
  grant_type: GrantType;
  email?: string;
  username?: string;
  password?: string;
  club_id?: number;
  /** The member wants to stay signed in. */
  remember?: boolean;
  refresh_token?: string;
}

export interface MemberAuthToken {
  access_token: string;
  refresh_token: string;
}

export interface CreateMemberRequest {
  /**
   * The password is added here only, as MemberCredentials is also part of the Member that is read
   * back.
   */
  credentials: MemberCredentials & { password?: string };
  clubMembership: { clubId?: number };
  /**
   * Partial reaches the top level only: contactDetails may be left out, but once given it needs
   * its phoneNumbers list.
   */
  personalDetails: Partial<MemberPersonalDetails>;
  acceptedTermsAndConditions: boolean;
  authenticationType: MemberAuthenticationType;
}

export interface CreateMemberResponse {
  memberDetails: MemberResponse;
  /**
   * May be absent after a successful creation, so the new member can't be assumed to be signed in.
   */
  authenticationToken?: MemberAuthToken;
}

export interface DeleteMemberRequest {
  type: DeleteMemberValidationType;
  currentPassword?: string;
}

export interface MemberPaymentCard {
  id: string;
  cardDetails: {
    maskedCardNumber: string;
    /** As the payment provider names it. */
    type?: string;
    /** From 1 to 12. */
    expiryMonth?: number;
    /** With two digits or with four. */
    expiryYear?: number;
  };
  /** True for the card that pays the recurring subscription. */
  isUsedForRecurringSubscriptionBilling: boolean;
}

export interface MemberPaymentCardsResponse {
  cards: MemberPaymentCard[];
}

export interface MemberTicketRedemptionCardsResponse {
  ticketRedemptionCards: TicketRedemptionCard[];
  relatedData: { subscriptions: Subscription[] };
}

export interface MemberTransaction {
  id: string;
  createdAt: string;
  siteId: string;
  /**
   * A plain number, unlike the MonetaryValue that an order has as its totalPrice.
   */
  totalPriceIncludingTax: number;
  /** What was earned, or spent if negative. */
  balanceAdjustments: { balanceTypeId: string; units: number }[];
  showtimes: { showtimeId: string; tickets: { ticketTypeId: string }[] }[];
  items: { itemId: string }[];
}

export interface MemberTransactionsResponse {
  results: MemberTransaction[];
  hasMoreResults: boolean;
  relatedData: {
    sites: Site[];
    films: Film[];
    items: Item[];
    showtimes: Showtime[];
    ticketTypes: TicketType[];
    balanceTypes: BalanceType[];
  };
}

export interface MemberWatchlistFilm {
  filmId: string;
  displayPriority: number;
  addedAt: string;
}

export interface MemberWatchlistResponse {
  films: MemberWatchlistFilm[];
  relatedData: {
    films: Film[];
    castAndCrew: CastAndCrewMember[];
    censorRatings: CensorRating[];
    genres: Genre[];
  };
}
