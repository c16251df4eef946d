/*
 * Supplies a made-up member and the club records that this member's ids point to. Calling
 * `storeExampleMemberships` hands the records to the session module; `exampleMember` is plain data
 * to pass on.
 */
import { mergeMemberRelatedData } from "ulk-domain/member/session";
import type { BalanceType, Member } from "ulk-domain/sales-api/contract";

const text = (words: string) => ({ text: words, translations: [] });

/** For the component page. The demo chain has pictures for the ids. */
export const storeExampleMemberships = (balanceType: Partial<BalanceType> = {}) =>
  mergeMemberRelatedData(
    {
      club: { id: 1, name: text("Lichtkreis") },
      subscriptions: [{ id: "duo", name: text("Lichtkreis Duo") }],
      clubLevel: { id: 3, name: text("Gold"), isExemptFromBookingFees: false },
      balanceTypes: [
        {
          id: "points",
          name: text("Lichtkreis points"),
          unitName: text("points"),
          unitDecimalPlaces: 0,
          paymentConversionRate: 0.01,
          isPrimary: true,
          ...balanceType,
        },
      ],
      genres: [],
      interests: [],
      interestContactMethods: [],
      sites: [],
    },
    3_600_000,
  );

/**
 * The ids must match the records above: club 1, level 3 and balance type "points". The primary
 * card is the second one, so taking the first card isn't the same as taking the primary one. The
 * cast lets fields be left out, so the compiler won't report one that a component needs.
 */
export const exampleMember = {
  personalDetails: { name: { givenName: "Mira", familyName: "Halvorsen" } },
  photo: { uri: "/media/pictures/member/mira.svg", uriExpiresAt: "2999-01-01T00:00:00Z" },
  clubMembership: { clubId: 1, clubLevelId: 3, membershipStartDate: "2019-03-14" },
  cards: [
    { cardNumber: "9825 1044 2210", isPrimary: false },
    { cardNumber: "7004318826520914", isPrimary: true },
  ],
  balances: [
    {
      balanceTypeId: "points",
      availableUnits: 1250,
      expiries: [{ units: 200, expiresAt: "2026-12-31T23:00:00Z" }],
    },
  ],
} as Member;
