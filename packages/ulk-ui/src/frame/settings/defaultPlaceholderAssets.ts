/** The icons shown for pictures that are missing or still loading. */
export const defaultPlaceholderAssets = {
  eventGallery: { name: "event-gallery-placeholder", viewBox: "0 0 600 338" },
  eventPoster: { name: "event-poster-placeholder", viewBox: "0 0 200 300" },
  filmAdvertisement: { name: "film-advertisement-placeholder", viewBox: "0 0 660 300" },
  filmBackdrop: { name: "film-backdrop-placeholder", viewBox: "0 0 660 300" },
  filmPoster: { name: "film-poster-placeholder", viewBox: "0 0 200 300" },
  filmStill: { name: "film-still-placeholder", viewBox: "0 0 660 300" },
  filmTitleTreatment: { name: "film-title-treatment-placeholder", viewBox: "0 0 660 300" },
  itemImage: { name: "item-image-placeholder", viewBox: "0 0 400 300" },
  memberPhoto: { name: "member-photo-placeholder", viewBox: "0 0 120 120" },
  memberRewardImage: { name: "member-reward-image-placeholder", viewBox: "0 0 160 90" },
  memberRewardThumbnail: { name: "member-reward-thumbnail-placeholder", viewBox: "0 0 160 90" },
  redirectPaymentMethodIcon: { name: "credit-card", viewBox: "0 0 32 24" },
  siteGallery: { name: "site-gallery-placeholder", viewBox: "0 0 660 300" },
};
/**
 * The keys of the object above, so a new kind of picture needs only an entry there, and a misspelt
 * kind doesn't compile.
 */
export type ImagePlaceholderType = keyof typeof defaultPlaceholderAssets;
/**
 * Needs an entry for each kind. `name` and `viewBox` are inferred as plain strings, so other icons
 * with other proportions fit as well. The last two numbers of a `viewBox` are width and height: "0
 * 0 200 300" is a portrait of 2 to 3.
 */
export type PlaceholderAssets = typeof defaultPlaceholderAssets;
