/*
 * Draws the placeholder for a watchlist that is still loading. It reuses the class names of the
 * real list and its rows, so both take their layout from the same styles and the page shifts less
 * when the films arrive.
 */
import type { FilmThumbnailMediaType } from "../../browsing/films/thumbnail/filmThumbnailProps.ts";
import { FilmThumbnailSkeleton } from "../../browsing/films/thumbnail/FilmThumbnailUI.tsx";
import { FilmTitleSkeleton } from "../../browsing/films/title/FilmTitleUI.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import "./MemberFilmWatchlist.css";

const css = cssBlock("wx-member-film-watchlist");
const filmCss = cssBlock("wx-member-film-watchlist-film");
const detailsCss = cssBlock("wx-member-film-watchlist-film-details");
const buttonCss = cssBlock("wx-member-film-watchlist-film-button");
/**
 * The modifier that marks a block or element as a placeholder, shared by the elements below.
 */
const skeleton = { skeleton: true };

/**
 * Draws eight rows whatever the real number, which is not known yet. The index will do as key,
 * since the rows are never reordered.
 */
export const MemberFilmWatchlistSkeleton = (props: { mediaType: FilmThumbnailMediaType }) => (
  <div className={css.block()} aria-busy="true">
    <ul className={css.element("grid")}>
      {Array.from({ length: 8 }, (_, index) => (
        <li key={index} className={filmCss.block(skeleton)}>
          <div className={detailsCss.block()}>
            <div className={detailsCss.element("thumbnail", skeleton)}>
              <FilmThumbnailSkeleton mediaType={props.mediaType} />
            </div>
            <FilmTitleSkeleton />
          </div>
          <div className={buttonCss.block(skeleton, "wx-skeleton")} />
        </li>
      ))}
    </ul>
  </div>
);
MemberFilmWatchlistSkeleton.displayName = "MemberFilmWatchlistSkeleton";
