/** The media of the chain's own media server, by their names in its addresses. */
export const CdnMediaType = {
  AttributeIcon: "AttributeIconGraphic",
  AttributeAdvertisement: "AttributeAdvertising",
  AdvertisingProfileImage: "AdvertisingProfileItem",
  AdvertisingProfileVideo: "AdvertisingProfileVideo",
  SiteGallery: "CinemaGallery",
  SiteImage: "CinemaGraphic",
  CorporateBookingImage: "CorporateBookingImage",
  EventGallery: "EventGallery",
  EventPoster: "EventPosterGraphic",
  FilmAdvertisement: "FilmAdvertising",
  FilmBackdrop: "FilmBackdrop",
  FilmMotionPoster: "FilmMotionPoster",
  FilmPoster: "FilmPosterGraphic",
  FilmStill: "FilmStill",
  FilmTitleTreatment: "FilmTitleGraphic",
  FilmTrailer: "FilmTrailerFull",
  FilmShortTrailer: "FilmTrailerShort",
  ItemImage: "ItemGraphic",
  ItemAdvertisement: "ItemAdvertising",
  PromotionImage: "PromotionGraphic",
  PromotionAdvertisement: "PromotionAdvertising",
  CensorRatingIcon: "RatingIconGraphic",
  TicketTypeImage: "TicketTypeGraphic",
  LoyaltyClubImage: "LoyaltyClubs",
  LoyaltyClubBanner: "LoyaltyClubBanner",
  LoyaltyClubLoginImage: "LoyaltyClubLogin",
  LoyaltyClubPaymentImage: "LoyaltyClubPayment",
  LoyaltyClubHomeBanner: "LoyaltyClubHomeBanner",
  LoyaltyClubHeader: "LoyaltyClubHeader",
  LoyaltyMembershipProgramImage: "LoyaltyMembershipPrograms",
  LoyaltyRewardShopItemImage: "LoyaltyRewardShopItems",
  LoyaltyRewardImage: "LoyaltyReward",
  LoyaltyRewardThumbnail: "LoyaltyRewardThumbnail",
  LoyaltySubscriptionLogo: "SubscriptionLogo",
  WebPaymentMethodIcon: "WebPaymentMethodIcon",
} as const;
/**
 * The union of the values, such as "FilmPosterGraphic", and not of the keys, since the values go
 * into the address. It rests on the "as const" above: without it they would widen to string, and a
 * misspelt type would compile.
 */
export type CdnMediaType = (typeof CdnMediaType)[keyof typeof CdnMediaType];

/** The media of the distributors' server, which keeps them by release of a film. */
export const ReleaseMediaType = {
  FilmAdvertisement: "AdvertisingAndPromotions",
  FilmBackdrop: "Backdrop",
  FilmMotionPoster: "MotionPosters",
  FilmPoster: "Poster",
  FilmStill: "Still",
  FilmTitleTreatment: "TitleTreatment",
  FilmTrailer: "TrailerVideo",
  FilmLongTrailer: "LongTrailer",
  FilmProductionNotes: "ProductionNotes",
  FilmSocialMedia: "SocialMedia",
  FilmWebMaterials: "WebMaterials",
  FilmCertificate: "Certificate",
} as const;
/**
 * Again the values, which can differ a good deal from their keys: FilmAdvertisement is
 * "AdvertisingAndPromotions" in an address. There is no entry for a short trailer, so the release
 * media use FilmTrailer for both kinds.
 */
export type ReleaseMediaType = (typeof ReleaseMediaType)[keyof typeof ReleaseMediaType];

/** Which system an entity's id comes from. */
export const ReferenceScheme = {
  Cinema: "Cinema",
  HeadOffice: "HeadOffice",
  Global: "Global",
} as const;
/**
 * Made from the keys, unlike the two types above. This works because each key equals its value
 * here; an entry whose value differed from its key could not be passed as a ReferenceScheme, as
 * the constant's value would not belong to the type.
 */
export type ReferenceScheme = keyof typeof ReferenceScheme;
