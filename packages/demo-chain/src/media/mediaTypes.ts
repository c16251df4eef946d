import type { PictureKind } from "./pictures.ts";

/** The kinds of records with pictures. A release is a film with the id of its distributor. */
export type Owner =
  | "advertisingProfile"
  | "attribute"
  | "censorRating"
  | "corporateBooking"
  | "event"
  | "film"
  | "item"
  | "loyaltyClub"
  | "loyaltyMembershipProgram"
  | "loyaltyReward"
  | "loyaltyRewardShopItem"
  | "loyaltySubscription"
  | "promotion"
  | "release"
  | "site"
  | "ticketType"
  | "webPaymentMethod";

/** What a medium is made from: a kind of picture, or the trailer. */
export interface Medium {
  from: PictureKind | "trailer";
  /** Width and height, if they differ from the picture's. */
  cut?: [number, number];
  /** Has more than one picture. */
  isGallery?: true;
  isAnimated?: true;
}

const wide = { from: "film-wide" } as const;
const club = { from: "club-wide" } as const;
const portrait: [number, number] = [400, 600];
const landscape: [number, number] = [640, 360];

/** The media types of the chain's own server, by the names in its addresses. It has no film trailers. */
export const mediaTypes: Record<string, Medium & { of: Owner }> = {
  AttributeIconGraphic: { of: "attribute", from: "attribute" },
  AttributeAdvertising: { of: "attribute", from: "attribute", cut: landscape },
  AdvertisingProfileItem: { of: "advertisingProfile", from: "promotion" },
  AdvertisingProfileVideo: { of: "advertisingProfile", from: "trailer" },
  CinemaGallery: { of: "site", from: "cinema", isGallery: true },
  CinemaGraphic: { of: "site", from: "cinema" },
  CorporateBookingImage: { of: "corporateBooking", from: "promotion" },
  EventGallery: { of: "event", from: "event", isGallery: true },
  EventPosterGraphic: { of: "event", from: "event", cut: portrait },
  FilmAdvertising: { of: "film", ...wide },
  FilmBackdrop: { of: "film", ...wide },
  FilmMotionPoster: { of: "film", from: "film", isAnimated: true },
  FilmPosterGraphic: { of: "film", from: "film" },
  FilmStill: { of: "film", ...wide },
  FilmTitleGraphic: { of: "film", from: "film-title" },
  ItemGraphic: { of: "item", from: "item" },
  ItemAdvertising: { of: "item", from: "item", cut: landscape },
  PromotionGraphic: { of: "promotion", from: "promotion" },
  PromotionAdvertising: { of: "promotion", from: "promotion" },
  RatingIconGraphic: { of: "censorRating", from: "rating" },
  TicketTypeGraphic: { of: "ticketType", from: "ticket" },
  LoyaltyClubs: { of: "loyaltyClub", from: "club" },
  LoyaltyClubBanner: { of: "loyaltyClub", ...club },
  LoyaltyClubLogin: { of: "loyaltyClub", ...club },
  LoyaltyClubPayment: { of: "loyaltyClub", ...club },
  LoyaltyClubHomeBanner: { of: "loyaltyClub", ...club },
  LoyaltyClubHeader: { of: "loyaltyClub", ...club },
  LoyaltyMembershipPrograms: { of: "loyaltyMembershipProgram", from: "program" },
  LoyaltyRewardShopItems: { of: "loyaltyRewardShopItem", from: "item" },
  LoyaltyReward: { of: "loyaltyReward", from: "reward" },
  LoyaltyRewardThumbnail: { of: "loyaltyReward", from: "reward" },
  SubscriptionLogo: { of: "loyaltySubscription", from: "subscription" },
  WebPaymentMethodIcon: { of: "webPaymentMethod", from: "payment" },
};

/** The media types of the film distributors' server. */
export const releaseMediaTypes: Record<string, Medium> = {
  AdvertisingAndPromotions: wide,
  Backdrop: wide,
  MotionPosters: { from: "film", isAnimated: true },
  Poster: { from: "film" },
  Still: wide,
  TitleTreatment: { from: "film-title" },
  TrailerVideo: { from: "trailer" },
  LongTrailer: { from: "trailer" },
  SocialMedia: wide,
  WebMaterials: wide,
};
