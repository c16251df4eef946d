import type {
  Member,
  MemberCredentials,
  MemberPaymentCard,
  MemberReward,
  MemberTransaction,
  MemberWatchlistFilm,
} from "ulk-domain/sales-api/contract";
import { byId } from "../chain/byId.ts";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { afterDays } from "./afterDays.ts";
import { toMember } from "./memberRecord.ts";
import { toPaymentCards } from "./paymentCards.ts";
import { people } from "./people.ts";
import type { Person } from "./people.ts";

/** A member with the server's own data about them. */
export interface MemberEntry {
  id: string;
  member: Member;
  /** In clear text, as these people are invented; a real server stores a hash. */
  password: string;
  isLocked: boolean;
  /** As originally granted; `rewardsLeft` returns what is left of them. */
  rewards: MemberReward[];
  /** By reward: how many have paid for something. */
  redeemedRewards: Map<string, number>;
  paymentCards: MemberPaymentCard[];
  watchlist: MemberWatchlistFilm[];
  /** What they bought since the chain opened, the latest first. */
  purchases: MemberTransaction[];
  /** By their ids. */
  friends: string[];
  /** The name of their photo. */
  photo?: string;
}

const toRewards = (chain: Chain, { rewards = [] }: Person) =>
  rewards.map(([rewardId, value, days], index): MemberReward => ({
    rewardId,
    instanceNumber: index + 1,
    expiresAt: days === undefined ? undefined : afterDays(chain, days),
    availableQuantity: value === undefined ? { isUnlimited: true } : { isUnlimited: false, value },
  }));

const toWatchlist = (chain: Chain, { watchlist = [] }: Person) =>
  watchlist.map((filmId, index): MemberWatchlistFilm => ({
    filmId,
    displayPriority: 0,
    addedAt: afterDays(chain, -3 * index - 1),
  }));

const toEntry = (chain: Chain, person: Person): MemberEntry => ({
  id: person.id,
  member: toMember(chain, person),
  password: person.password,
  isLocked: person.isLocked ?? false,
  rewards: toRewards(chain, person),
  redeemedRewards: new Map(),
  paymentCards: toPaymentCards(chain, person),
  watchlist: toWatchlist(chain, person),
  purchases: [],
  friends: person.friends ?? [],
  photo: person.photo,
});

export const membersOf = perChain((chain) => byId(people.map((person) => toEntry(chain, person))));

export const addMember = (chain: Chain, person: Person) => {
  const entry = toEntry(chain, person);
  membersOf(chain).set(entry.id, entry);
  return entry;
};

/** The member with that e-mail address or user name, in upper or lower case. */
export const findMember = (chain: Chain, { email, username }: MemberCredentials) => {
  const isSame = (own?: string, requested?: string) =>
    Boolean(requested) && own?.toLowerCase() === requested?.toLowerCase();
  return [...membersOf(chain).values()].find(
    ({ member: { credentials } }) =>
      isSame(credentials.email, email) || isSame(credentials.username, username),
  );
};
