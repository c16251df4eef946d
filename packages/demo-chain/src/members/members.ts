import { createHash } from "node:crypto";
import type {
  Member,
  MemberBalance,
  MemberPaymentCard,
  MemberPersonalDetails,
  MemberReward,
  MemberWatchlistFilm,
  TicketRedemptionCard,
} from "ulk-domain/sales-api/contract";
import { homeZone } from "../browsing/houses.ts";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { toZonedText } from "../chain/time.ts";
import { people } from "./people.ts";
import type { Person } from "./people.ts";

/** A member with what the server knows beside the record. */
export interface MemberEntry {
  id: string;
  member: Member;
  /** In clear text, since these people are invented; no real server keeps one. */
  password: string;
  isLocked: boolean;
  rewards: MemberReward[];
  ticketRedemptionCards: TicketRedemptionCard[];
  paymentCards: MemberPaymentCard[];
  watchlist: MemberWatchlistFilm[];
  /** The drawing of their photo. */
  photo?: string;
}

const day = 24 * 60 * 60_000;

/** That many days after the chain opened. */
export const afterDays = ({ openedAt }: Chain, days: number) =>
  toZonedText(openedAt + days * day, homeZone);

/** The same for the same member, and nothing that can be read back. */
export const hashOf = (id: string) =>
  createHash("sha256").update(`member ${id}`).digest("hex").slice(0, 32);

const newYearsEve = (chain: Chain) => `${afterDays(chain, 0).slice(0, 4)}-12-31T23:59:00+01:00`;

const toBalances = (chain: Chain, points: number): MemberBalance[] => [
  {
    balanceTypeId: "points",
    availableUnits: points,
    expiries: points > 200 ? [{ units: 200, expiresAt: newYearsEve(chain) }] : [],
  },
  { balanceTypeId: "stamps", availableUnits: 3, expiries: [] },
];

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

const toMember = (chain: Chain, person: Person): Member => ({
  hash: hashOf(person.id),
  personalDetails: { ...defaultDetails, ...person.details, name: person.name },
  credentials: { username: person.username, email: person.email },
  clubMembership: {
    clubId: 1,
    clubLevelId: person.clubLevelId,
    membershipStartDate: `${person.since}T12:00:00+01:00`,
  },
  balances: toBalances(chain, person.points),
  cards: [{ cardNumber: person.cardNumber, isPrimary: true }],
  subscriptions: person.subscription && { current: person.subscription },
});

const toEntry = (chain: Chain, person: Person): MemberEntry => ({
  id: person.id,
  member: toMember(chain, person),
  password: person.password,
  isLocked: person.isLocked ?? false,
  rewards: (person.rewards ?? []).map(([rewardId, value, days], index) => ({
    rewardId,
    instanceNumber: index + 1,
    expiresAt: days === undefined ? undefined : afterDays(chain, days),
    availableQuantity: value === undefined ? { isUnlimited: true } : { isUnlimited: false, value },
  })),
  ticketRedemptionCards: [],
  paymentCards: [],
  watchlist: (person.watchlist ?? []).map((filmId, index) => ({
    filmId,
    displayPriority: 0,
    addedAt: afterDays(chain, -3 * index - 1),
  })),
  photo: person.photo,
});

export const membersOf = perChain(
  (chain) => new Map(people.map((person) => [person.id, toEntry(chain, person)])),
);
