import type { CustomContentType, HeroBannerSlideType } from "../defaults/vocabulary.ts";

/** A slide of the home page's carousel. The page that a picture leads to has a name of its own. */
export type HeroBannerSlide =
  | { type: typeof HeroBannerSlideType.Film; filmId: string }
  | {
      type: typeof HeroBannerSlideType.Image;
      image: string;
      altText?: string;
      destination?: { page: string };
    };

/** What the chain puts on one of the app's pages. The markup is unchecked. */
export type CustomContentEntry =
  | {
      contentType: typeof CustomContentType.Embed;
      htmlContent: string;
      /** The largest width, as in CSS. */
      width?: string | number;
      height?: string | number;
    }
  | {
      contentType: typeof CustomContentType.Image;
      url: string;
      altText?: string;
      caption?: string;
    }
  | { contentType: typeof CustomContentType.RichTextEditor; htmlContent: string };

export interface CustomContentAreaConfiguration {
  numberOfColumns: number;
  contents: readonly CustomContentEntry[];
}

export interface CustomContentRowConfiguration {
  areas: readonly CustomContentAreaConfiguration[];
}

/** What the chain adds to the app's own pages. */
export interface StandardPages {
  home?: { heroBanner?: { carouselItems?: readonly HeroBannerSlide[] } };
  siteDetails?: readonly {
    id: string;
    heading?: string;
    content?: { rows?: readonly CustomContentRowConfiguration[] };
  }[];
}
