/*
 * Builds addresses of the form media/entity/get/type/id on the configured server. One generic
 * helper turns a table of names and media types into a function of an entity's id, which in turn
 * returns getters that take a size. An address is put together only when such a getter is called,
 * from the settings closed over here, so nothing is requested or stored.
 */
import type { CdnConfiguration } from "../configuration/Configuration.ts";
import { buildUrl } from "../http/buildUrl.ts";
import { createMediaGetters } from "./createMediaGetters.ts";
import { CdnMediaType } from "./mediaTypes.ts";
import type { ReferenceScheme } from "./mediaTypes.ts";

export interface MediaEntityOptions {
  /** When the id is not the cinema's own. */
  referenceScheme?: ReferenceScheme;
}

/**
 * Film getters for these exist all the same and return undefined. That keeps the names equal to
 * those of the release media, which can stand in for a film's media here.
 */
const unsupportedTypes: readonly CdnMediaType[] = [
  CdnMediaType.FilmTrailer,
  CdnMediaType.FilmShortTrailer,
];

/** The configured token is already encoded for a URL. */
const addToken = (address: string, mediaApiToken?: string) =>
  mediaApiToken
    ? `${address}${address.includes("?") ? "&" : "?"}mediaApiToken=${mediaApiToken}`
    : address;

/** The media of each kind of entity on the chain's own media server, by the entity's id. */
export const createMediaUrls = ({ url, mediaApiToken }: CdnConfiguration["wexel"]) => {
  // Three steps: the types, then the id with its scheme, then the size. The item "7/.." with the
  // scheme Global and a width of 100 ends in ItemGraphic/7%2F..?referenceScheme=Global&width=100.
  const entity =
    <Name extends string>(types: Record<Name, CdnMediaType>) =>
    (id: string | number, { referenceScheme }: MediaEntityOptions = {}) =>
      createMediaGetters(types, (type, { width, height, sequenceNumber }) => {
        if (unsupportedTypes.includes(type)) return undefined;
        // Options left undefined don't appear in the address; a poster without a size has no
        // query.
        const query = { referenceScheme, width, height, sequenceNumber };
        const address = buildUrl("media/entity/get/{type}/{id}", url, { type, id }, query);
        // Added after buildUrl, which would encode the token a second time. It follows "&" if the
        // size or scheme has already begun a query, otherwise "?".
        return addToken(address, mediaApiToken);
      });

  return {
    film: entity({
      poster: CdnMediaType.FilmPoster,
      backdrop: CdnMediaType.FilmBackdrop,
      advertisement: CdnMediaType.FilmAdvertisement,
      motionPoster: CdnMediaType.FilmMotionPoster,
      still: CdnMediaType.FilmStill,
      titleTreatment: CdnMediaType.FilmTitleTreatment,
      trailer: CdnMediaType.FilmTrailer,
      shortTrailer: CdnMediaType.FilmShortTrailer,
    }),
    site: entity({ image: CdnMediaType.SiteImage, gallery: CdnMediaType.SiteGallery }),
    item: entity({
      image: CdnMediaType.ItemImage,
      advertisement: CdnMediaType.ItemAdvertisement,
    }),
    ticketType: entity({ image: CdnMediaType.TicketTypeImage }),
    advertisingProfile: entity({
      image: CdnMediaType.AdvertisingProfileImage,
      video: CdnMediaType.AdvertisingProfileVideo,
    }),
    promotion: entity({
      image: CdnMediaType.PromotionImage,
      advertisement: CdnMediaType.PromotionAdvertisement,
    }),
    attribute: entity({
      icon: CdnMediaType.AttributeIcon,
      advertisement: CdnMediaType.AttributeAdvertisement,
    }),
    event: entity({ gallery: CdnMediaType.EventGallery, poster: CdnMediaType.EventPoster }),
    censorRating: entity({ icon: CdnMediaType.CensorRatingIcon }),
    corporateBooking: entity({ image: CdnMediaType.CorporateBookingImage }),
    loyaltyClub: entity({
      image: CdnMediaType.LoyaltyClubImage,
      banner: CdnMediaType.LoyaltyClubBanner,
      loginImage: CdnMediaType.LoyaltyClubLoginImage,
      paymentImage: CdnMediaType.LoyaltyClubPaymentImage,
      homeBanner: CdnMediaType.LoyaltyClubHomeBanner,
      header: CdnMediaType.LoyaltyClubHeader,
    }),
    loyaltyMembershipProgram: entity({ image: CdnMediaType.LoyaltyMembershipProgramImage }),
    loyaltyRewardShopItem: entity({ image: CdnMediaType.LoyaltyRewardShopItemImage }),
    webPaymentMethod: entity({ icon: CdnMediaType.WebPaymentMethodIcon }),
    loyaltyReward: entity({
      image: CdnMediaType.LoyaltyRewardImage,
      thumbnail: CdnMediaType.LoyaltyRewardThumbnail,
    }),
    loyaltySubscription: entity({ image: CdnMediaType.LoyaltySubscriptionLogo }),
  };
};
