/*
 * Shows the thumbnail in its variants, each inside the contexts it needs. The wrapper copies the
 * surrounding root context, switches the watchlist on, and supplies an example film together with
 * its availability. The examples then differ only in film, category and config.
 */
import type { FilmCategory } from "ulk-domain/sales-api/contract";
import { UlkRootContext, useUlkContext } from "../../../frame/useUlkContext.ts";
import { FilmComponentContext } from "../context/FilmContextValue.ts";
import { FilmPromotedTag } from "../details/FilmPromotedTag.tsx";
import { exampleFilms, getExampleAvailability } from "../exampleFilms.ts";
import { WexelFilmThumbnailComponent } from "./FilmThumbnail.tsx";

interface ThumbnailProps {
  /**
   * Left out for the loading example, which then gets an empty film context.
   */
  film?: keyof typeof exampleFilms;
  category?: FilmCategory;
  config?: Parameters<typeof WexelFilmThumbnailComponent>[0]["config"];
}

const Thumbnail = ({ film, category = "NowShowing", config = {} }: ThumbnailProps) => {
  const context = useUlkContext();
  // The watchlist button asks the app's config as well as the thumbnail's own, so without this
  // override it would stay hidden in the examples wherever the app has it off. The copies leave
  // the surrounding context object unchanged.
  const filmConfig = { ...context.config.film, showWatchlistButtons: true };
  // Stays undefined without a film, and the provider below then receives an empty object instead.
  const value = film && {
    film: exampleFilms[film],
    filmAvailability: getExampleAvailability(film, [category]),
  };
  return (
    <UlkRootContext value={{ ...context, config: { ...context.config, film: filmConfig } }}>
      <FilmComponentContext value={value ?? {}}>
        <div style={{ position: "relative", width: 160 }}>
          <WexelFilmThumbnailComponent config={config} />
          <FilmPromotedTag />
        </div>
      </FilmComponentContext>
    </UlkRootContext>
  );
};

export const filmThumbnailExamples = {
  "With its watchlist button": <Thumbnail film="ferry" />,
  "To pre-book": (
    <Thumbnail film="signal" category="AdvanceBooking" config={{ showWatchlistButton: false }} />
  ),
  "A backdrop": <Thumbnail film="ferry" config={{ mediaType: "Backdrop" }} />,
  Glowing: <Thumbnail film="ferry" config={{ showGlow: true }} />,
  Disabled: <Thumbnail film="ferry" config={{ isDisabled: true }} />,
  Loading: <Thumbnail />,
};
