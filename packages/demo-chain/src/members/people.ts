/*
 * Lists the invented people who have an account in the demo chain, as compact rows that other
 * modules turn into API records. Most time spans are relative, in days or months, so that a card
 * or reward is always equally close to its expiry; since and the birth date are fixed days. Rows
 * refer to each other, to club levels and to rewards by id.
 */
import type {
  MemberPersonalDetails,
  MemberSubscription,
  PersonName,
} from "ulk-domain/sales-api/contract";
import { monthlyPrice } from "./memberships.ts";
import type { RewardId } from "./rewards.ts";

/**
 * A subscription as in the API, plus the days it has left. Only the one that doesn't recur sets
 * daysLeft here.
 */
export type SubscriptionRow = MemberSubscription & { daysLeft?: number };

/**
 * Optional fields are left out where a person has nothing of the kind; toPaymentCards, for one,
 * reads missing cards as an empty list.
 */
export interface Person {
  /**
   * Other people's friends lists use this id, and purchasesBefore counts earlier purchases by the
   * same ids. A new id has to be changed there too.
   */
  id: string;
  name: PersonName;
  email: string;
  username?: string;
  /** Anyone can sign in to the demo chain with it: the person is invented. */
  password: string;
  /** The first club unless another is given. */
  clubId?: number;
  /**
   * A key of clubLevelsById. Level 4 frees the person from booking fees.
   */
  clubLevelId: number;
  /** A date such as 2019-03-14. */
  since: string;
  cardNumber: string;
  /**
   * A whole number, as points have no decimal places.
   */
  points: number;
  stamps?: number;
  /** After too many failed attempts to sign in. */
  isLocked?: true;
  /**
   * The name is left out because the person's own name field already gives it. Each other detail
   * may be missing.
   */
  details?: Partial<Omit<MemberPersonalDetails, "name">>;
  /** Quantity, undefined for unlimited, and days until it expires, undefined for never. */
  rewards?: [rewardId: RewardId, quantity?: number, days?: number][];
  /**
   * The two are independent: a future subscription can wait while another one runs. toPaymentCards
   * looks at both to decide whether the first card pays, while redemptionCardsOf shows a card for
   * the current one only.
   */
  subscriptions?: { current?: SubscriptionRow; future?: SubscriptionRow };
  /** Type, last digits and months until they expire; the first one pays the subscription, if any. */
  paymentCards?: [type: string, digits: string, months: number][];
  /** By the ids of other people. */
  friends?: string[];
  watchlist?: string[];
  /** The name of their photo. */
  photo?: string;
}

/**
 * The usual recurring subscription, shared by several people, so it must not be changed in place.
 * Spreading it copies only the top level: whoever needs other billing details has to give the
 * whole billingDetails object again.
 */
const monthly: SubscriptionRow = {
  subscriptionId: "monthly",
  status: "Active",
  billingDetails: { isRecurring: true, isUsingThirdPartyPaymentProvider: false },
};

/**
 * Each person shows different states of an account: a full profile, a newcomer with few points, a
 * subscription for two that a monthly one follows, a locked account, and a subscription frozen
 * after a declined payment. In the first profile, the reward row with 1 and 3.5 is a single one
 * that expires in three and a half days, the row with only an id is unlimited and never expires,
 * and -1 means expired a day ago. Likewise, a card with 0 months expires this month and one with
 * -5 expired five months ago.
 */
export const people: Person[] = [
  {
    id: "mira",
    name: { givenName: "Mira", familyName: "Halvorsen" },
    email: "mira.halvorsen@postkasten.example",
    username: "mira",
    password: "Ferry2Sandholm",
    clubLevelId: 3,
    since: "2019-03-14",
    cardNumber: "7004318826520914",
    points: 1250,
    stamps: 7,
    photo: "mira",
    details: {
      gender: "Female",
      birthDate: "1991-06-21",
      nationalId: "DE-55510914",
      externalId: "OL-20914",
      maritalStatus: "Partnered",
      educationLevelId: "university",
      occupationId: "engineering",
      interestSubscriptions: [
        { interestId: "previews", contactMethodIds: ["email", "sms"] },
        { interestId: "food", contactMethodIds: ["email"] },
      ],
      contactDetails: {
        phoneNumbers: [
          { type: "Mobile", number: "0151 5550 1188" },
          { type: "Home", number: "0431 5550 119" },
          { type: "Work", number: "0431 5550 1600" },
          { type: "Business", number: "0431 5550 1601" },
          { type: "Fax", number: "0431 5550 1609" },
        ],
        address: {
          line1: "Deichgasse 7",
          suburb: "Altstadt",
          city: "Nordhaven",
          state: "Schleswig-Holstein",
          postCode: "24103",
        },
      },
      preferences: {
        sites: {
          primarySiteId: "hafenspeicher",
          preferredSiteIds: ["hafenspeicher", "lichtspielhaus"],
          pickupSiteId: "schauburg",
        },
        genres: { preferredGenreIds: ["drama", "mystery"] },
        contact: {
          contactMethods: ["Email"],
          mailerFrequency: "Weekly",
          allowThirdPartyContact: false,
        },
        customPreferences: [
          { customPreferenceId: 1, customPreferenceOptionIds: [12] },
          { customPreferenceId: 2, customPreferenceOptionIds: [21, 24] },
        ],
        allowThirdPartyProfiling: false,
        languageTag: "en",
      },
    },
    rewards: [
      ["weekday-ticket", 1, 3.5],
      ["half-price-snack", 2, 9.5],
      ["birthday-treat", 2],
      ["spritzer-saving"],
      ["free-ticket", 1, 45],
      ["half-price-ticket", 3, 60],
      ["free-popcorn", 1, -1],
      ["preview-night"],
    ],
    subscriptions: { current: monthly },
    paymentCards: [
      ["MasterCard", "4242", 21],
      ["Nordbank Debit", "0187", 0],
      ["Maestro", "7730", -5],
    ],
    friends: ["jonas", "aylin"],
    watchlist: ["signal", "ferry", "moon", "curtain"],
  },
  {
    id: "jonas",
    name: { givenName: "Jonas", familyName: "Petersen" },
    email: "jonas.petersen@postkasten.example",
    username: "jonas",
    password: "Tiger4Stairwell",
    clubLevelId: 1,
    since: "2025-11-02",
    cardNumber: "7004318826520922",
    points: 40,
    photo: "jonas",
    friends: ["mira"],
  },
  {
    id: "aylin",
    name: { givenName: "Aylin", familyName: "Yıldırım-Brandt" },
    email: "aylin.yildirim@postkasten.example",
    username: "aylin",
    password: "Piano3Quartet",
    clubLevelId: 4,
    since: "2012-01-20",
    cardNumber: "7004318826520930",
    points: 8460,
    rewards: [["free-ticket", 4, 200], ["sofa-evening"], ["preview-night"]],
    subscriptions: {
      current: {
        subscriptionId: "duo",
        status: "Active",
        daysLeft: 40,
        billingDetails: { isRecurring: false, isUsingThirdPartyPaymentProvider: false },
      },
      future: { ...monthly, status: "NotStarted" },
    },
    paymentCards: [["Visa", "1881", 30]],
    friends: ["mira"],
  },
  {
    id: "theo",
    name: { givenName: "Theo", familyName: "Kruse" },
    email: "theo.kruse@postkasten.example",
    username: "theo",
    password: "Goose9Winter",
    clubLevelId: 1,
    since: "2022-08-09",
    cardNumber: "7004318826520948",
    points: 310,
    isLocked: true,
  },
  {
    id: "greta",
    name: { givenName: "Greta", familyName: "Lindqvist" },
    email: "greta.lindqvist@postkasten.example",
    username: "greta",
    password: "Octopus8Arms",
    clubLevelId: 2,
    since: "2021-05-30",
    cardNumber: "7004318826520955",
    points: 725,
    rewards: [["half-price-snack", 1, 20]],
    subscriptions: {
      current: {
        ...monthly,
        status: "Frozen",
        billingDetails: {
          isRecurring: true,
          isUsingThirdPartyPaymentProvider: true,
          billingError: "The last payment was declined.",
          reactivationPrice: monthlyPrice,
        },
      },
    },
    paymentCards: [["American Express", "1005", 3]],
  },
];
