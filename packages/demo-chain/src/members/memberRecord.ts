/*
 * Builds the member record that the sales API returns from the short row describing a person.
 * Dates in the row are relative, so they are resolved against the chain's opening. What the row
 * leaves out is filled with defaults, so that a newly registered person takes the same path as the
 * invented ones.
 */
import { createHash } from "node:crypto";
import type {
  Member,
  MemberBalance,
  MemberPersonalDetails,
  MemberSubscription,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { afterDays } from "./afterDays.ts";
import type { Person, SubscriptionRow } from "./people.ts";

/** Always the same for a member, but doesn't reveal who it is. */
const hashOf = (id: string) =>
  createHash("sha256").update(`member ${id}`).digest("hex").slice(0, 32);

/**
 * Both the number of points that expire and the balance that must be exceeded for any to do so.
 */
const expiringPoints = 200;

const toBalances = (chain: Chain, { points, stamps = 0 }: Person): MemberBalance[] => {
  // The end of the year in which the chain opened, with the offset of Central European winter
  // time.
  const newYearsEve = `${afterDays(chain, 0).slice(0, 4)}-12-31T23:59:00+01:00`;
  // Expiring units are part of the available ones, not extra: 1000 points means 1000 available, of
  // which 200 expire. With exactly 200, none do. Points come first, and the tests rely on that.
  return [
    {
      balanceTypeId: "points",
      availableUnits: points,
      expiries: points > expiringPoints ? [{ units: expiringPoints, expiresAt: newYearsEve }] : [],
    },
    { balanceTypeId: "stamps", availableUnits: stamps, expiries: [] },
  ];
};

/** The details of a member who hasn't entered any. */
const defaultDetails: Omit<MemberPersonalDetails, "name"> = {
  gender: "NotSpecified",
  maritalStatus: "NotSpecified",
  interestSubscriptions: [],
  contactDetails: { phoneNumbers: [] },
  preferences: {
    sites: { preferredSiteIds: [] },
    genres: { preferredGenreIds: [] },
    contact: { contactMethods: [], mailerFrequency: "Never", allowThirdPartyContact: false },
    customPreferences: [],
    allowThirdPartyProfiling: false,
  },
};

const toSubscription = (
  chain: Chain,
  row: SubscriptionRow | undefined,
): MemberSubscription | undefined => {
  if (!row) return undefined;
  // `daysLeft` is taken out because the API's subscription has an end date instead; without it, or
  // with 0, there is no end date.
  const { daysLeft, ...subscription } = row;
  return daysLeft ? { ...subscription, expiresAt: afterDays(chain, daysLeft) } : subscription;
};

/**
 * The person's details replace the defaults one whole property at a time: a row with its own
 * `preferences` loses all the default ones, so readers must cope with gaps inside. The name is set
 * last and wins over both.
 */
export const toMember = (chain: Chain, person: Person): Member => ({
  hash: hashOf(person.id),
  personalDetails: { ...defaultDetails, ...person.details, name: person.name },
  credentials: { username: person.username, email: person.email },
  clubMembership: {
    clubId: person.clubId ?? 1,
    clubLevelId: person.clubLevelId,
    membershipStartDate: `${person.since}T12:00:00+01:00`,
  },
  balances: toBalances(chain, person),
  cards: [{ cardNumber: person.cardNumber, isPrimary: true }],
  subscriptions: person.subscriptions && {
    current: toSubscription(chain, person.subscriptions.current),
    future: toSubscription(chain, person.subscriptions.future),
  },
});
