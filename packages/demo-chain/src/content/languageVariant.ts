/*
 * Turns a brand's content into the settings for one language. Texts with several languages are
 * resolved by tag, and names of pictures and pages become full addresses at the origin of the
 * request, so the same brand works wherever the server runs. documents.ts calls languageVariant
 * once for each language of the brand and also uses the two address functions for its own links.
 */
import { inLanguage } from "../chain/texts.ts";
import type { Brand, BrandLanguage, CustomContent } from "./brand.ts";

/**
 * The name has no extension: "promotion/hall" becomes /media/pictures/promotion/hall.svg at the
 * origin.
 */
export const pictureAddress = (origin: string, picture: string) =>
  `${origin}/media/pictures/${picture}.svg`;
/**
 * The page must be a key of the brand's webPages, since the route that serves this address looks
 * it up there.
 */
export const webPageAddress = (origin: string, page: string, languageTag: string) =>
  `${origin}/cms/pages/${page}?language=${languageTag}`;

/**
 * Keyed by the captcha type of the language, so a new type needs its script here.
 */
const captchaScripts = { CloudflareTurnstile: "turnstile.js", GoogleRecaptchaV2: "recaptcha.js" };

const services = (brand: Brand, language: BrandLanguage, origin: string) => ({
  minimumAppVersion: "6.0.0",
  nolviBaseUrl: `${origin}/web-shop`,
  wexelCdnUrl: origin,
  quorvexCdnUrl: origin,
  wexelOstrel: { url: `${origin}/`, regionCode: brand.regionCode },
  captcha: {
    ...language.captcha,
    scriptUrl: `${origin}/captcha/${captchaScripts[language.captcha.type]}`,
  },
});

const defaultPages = ["Films", "Events", "FoodAndBeverage", "Sites", "Watchlist"];

/**
 * The app's own pages come before the brand's links: five and two make seven items for orla. The
 * title is spread whole, with its languages, while the address is made for this tag alone.
 */
const navigationItems = ({ links }: Brand, tag: string, origin: string) => [
  ...defaultPages.map((page) => ({ type: "DefaultPage", page })),
  ...links.map(({ page, embedPage, title }) => ({
    type: "External",
    embedPage,
    link: { ...title, href: webPageAddress(origin, page, tag) },
  })),
];

/**
 * A film slide passes through unchanged, with just its id. Other slides have their picture and
 * alternative text resolved for the language.
 */
const carouselItems = ({ slides }: Brand, tag: string, origin: string) =>
  slides.map((slide) =>
    slide.type === "Film"
      ? slide
      : {
          type: slide.type,
          image: pictureAddress(origin, inLanguage(slide.picture, tag)),
          altText: inLanguage(slide.altText, tag),
          destination: { page: slide.page },
        },
  );

/**
 * Narrows by type, so the last return handles what is neither an image nor an embedded page. A
 * caption that is absent stays undefined, and JSON.stringify then leaves its key out.
 */
const customContent = (content: CustomContent, tag: string, origin: string) => {
  if (content.type === "Image") {
    const { type, picture, altText, caption } = content;
    return {
      contentType: type,
      url: pictureAddress(origin, inLanguage(picture, tag)),
      altText: inLanguage(altText, tag),
      caption: caption && inLanguage(caption, tag),
    };
  }
  if (content.type === "Embed") {
    const { type, webPage, height } = content;
    const address = webPageAddress(origin, webPage, tag);
    return {
      contentType: type,
      htmlContent: `<iframe src="${address}" title="${webPage}" width="100%" height="100%"></iframe>`,
      width: "100%",
      height,
    };
  }
  return { contentType: content.type, htmlContent: inLanguage(content.htmlContent, tag) };
};

/** Each piece of content has its own row, as wide as the page. */
const siteDetails = ({ sitePages }: Brand, tag: string, origin: string) =>
  sitePages.map(({ siteId, heading, contents }) => ({
    id: siteId,
    heading: inLanguage(heading, tag),
    content: {
      rows: contents.map((content) => ({
        areas: [{ numberOfColumns: 1, contents: [customContent(content, tag, origin)] }],
      })),
    },
  }));

/** The settings of one language, complete, as the app has defaults only for English. */
export const languageVariant = (brand: Brand, language: BrandLanguage, origin: string) => ({
  shared: {
    initial: {
      services: services(brand, language, origin),
      localisation: {
        languages: brand.languages.map(({ tag, name }, index) => ({
          languageTag: tag,
          displayName: name,
          isDefault: index === 0,
        })),
        dateTime: language.dateTime,
        currency: language.currency,
      },
    },
    navigation: { items: navigationItems(brand, language.tag, origin) },
    browsing: { filmThumbnailMediaType: "Poster" },
    loyalty: { memberIdentifier: "Email", clubId: 1, signInBanner: true },
  },
  standardPages: {
    home: { heroBanner: { carouselItems: carouselItems(brand, language.tag, origin) } },
    siteDetails: siteDetails(brand, language.tag, origin),
  },
});
