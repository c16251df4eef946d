/*
 * Draws one list item of the banner's carousel: a film's banner or a picture, inside a link when
 * the slide leads somewhere and a handler listens for the tap. The slide's type decides the
 * content, and getSlidePath the address. A film gets its link only once the domain layer has it
 * loaded, so the item is an observer and is drawn again when that changes.
 */
import { observer } from "mobx-react-lite";
import type { HeroBannerSlide } from "nolvi-mobile-core/content";
import { useBrowsingLanguageText } from "nolvi-mobile-core/settings";
import type { ReactNode } from "react";
import { getFilm, getFilmAvailability } from "ulk-domain/browsing";
import { Image, Link } from "ulk-ui/basics";
import { WexelFilmHeroBannerComponent } from "ulk-ui/browsing/films";
import { cssBlock } from "ulk-ui/frame";
import { getSlidePath } from "./getSlidePath.ts";
import "./HeroBannerCarouselSlide.css";

interface HeroBannerCarouselSlideProps {
  item: HeroBannerSlide;
  onClick?: (item: HeroBannerSlide) => void;
}

const css = cssBlock("nm-hero-banner-carousel-slide");

/** Of a picture as wide as the page. */
const cdnOptions = { heroBannerImage: { width: 1080 } };

/** As a film's banner has it while its picture loads. */
const placeholder = { placeholderType: "filmBackdrop" } as const;

/**
 * A component of its own, because drawContent is a plain function: calling the hook for the texts
 * there would run it for film slides only and break React's order of hooks.
 */
const FilmSlide = ({ filmId }: { filmId: string }) => (
  <WexelFilmHeroBannerComponent
    filmId={filmId}
    displayText={useBrowsingLanguageText().films.omnichannel.filmHeroBanner}
    config={{ actionButton: { show: false }, playTrailerButton: { show: false } }}
    cdnOptions={cdnOptions}
  />
);
FilmSlide.displayName = "FilmSlide";

/**
 * JSON.stringify quotes and escapes the address, so that quotes or brackets in a data address
 * can't end the url() early.
 */
const ImageSlide = ({ image, altText = "" }: { image: string; altText?: string }) => (
  <div
    className={css.element("wrapper")}
    style={{ backgroundImage: `url(${JSON.stringify(image)})` }}
  >
    <Image className={css.element("image")} src={image} alt={altText} {...placeholder} />
  </div>
);
ImageSlide.displayName = "ImageSlide";

/**
 * A slide of any other type leaves its list item empty instead of failing.
 */
const drawContent = (item: HeroBannerSlide): ReactNode => {
  if (item.type === "Film") return <FilmSlide filmId={item.filmId} />;
  if (item.type === "Image") return <ImageSlide {...item} />;
  return null;
};

/** A film that can't be loaded has a Retry button, which must not open the film's page as well. */
const isLoaded = (item: HeroBannerSlide) =>
  item.type !== "Film" || Boolean(getFilm(item.filmId) && getFilmAvailability(item.filmId));

/** A film, or a picture that may lead to a page. */
export const HeroBannerCarouselSlide = observer((props: HeroBannerCarouselSlideProps) => {
  const { item, onClick } = props;
  // The first falsy part decides: without a handler, with a film that isn't loaded or without a
  // path, the content is drawn bare.
  const path = onClick && isLoaded(item) && getSlidePath(item);
  const content = drawContent(item);
  return (
    <li className={css.block({ type: item.type })}>
      {path ? (
        <Link href={path} className={css.element("link")} onClick={() => onClick(item)}>
          {content}
        </Link>
      ) : (
        content
      )}
    </li>
  );
});
HeroBannerCarouselSlide.displayName = "HeroBannerCarouselSlide";
