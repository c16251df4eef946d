/*
 * Draws a title in an element of the caller's choice, followed by the rating if there is one. It
 * takes all it needs from its props apart from the translation, so it also works without a
 * surrounding film.
 */
import type { MediaSizeOptions } from "ulk-domain/media";
import type { CensorRating, Film } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import type { HeadingLevel } from "../../../frame/vocabulary.ts";
import { CensorRatingIcon } from "./CensorRatingIcon.tsx";
import "./FilmTitle.css";

interface FilmTitleUIProps {
  /**
   * Only the title is needed, so callers may pass less than a full film.
   */
  film: Pick<Film, "title">;
  /** Undefined for a film that isn't rated yet. */
  censorRating?: CensorRating;
  censorRatingIconCdnOptions?: MediaSizeOptions;
  as: HeadingLevel | "span" | "div" | "p";
  titleTextClassName?: string;
}

const css = cssBlock("wx-film-title");

export const FilmTitleUI = (props: FilmTitleUIProps) => {
  // Renamed with a capital, because JSX would read a lower-case name as an HTML tag. The literal
  // space further down keeps title and rating apart when the block is read as plain text.
  const { film, censorRating, censorRatingIconCdnOptions, as: As, titleTextClassName } = props;
  return (
    <div className={css.block()}>
      <As className={css.element("text", {}, titleTextClassName)}>
        {useI18n().translatable(film.title)}
      </As>
      {censorRating && (
        <>
          {" "}
          <CensorRatingIcon
            className={css.element("censor-rating")}
            censorRating={censorRating}
            cdnOptions={censorRatingIconCdnOptions}
          />
        </>
      )}
    </div>
  );
};
FilmTitleUI.displayName = "FilmTitleUI";

/**
 * Takes no props and has no text of its own, so its look rests on the skeleton modifier.
 */
export const FilmTitleSkeleton = () => <div className={css.block({ skeleton: true })} />;
FilmTitleSkeleton.displayName = "FilmTitleSkeleton";
