/*
 * Draws the hero banner and its skeleton directly with example data, so no loading is involved.
 * The scenes differ in the film and in whether the buttons show.
 */
import type { Film } from "ulk-domain/sales-api/contract";
import { filmHeroBannerDefaults } from "./FilmHeroBanner.defaults.ts";
import type { FilmHeroBannerMediaType } from "./FilmHeroBanner.defaults.ts";
import { exampleFilms, getExampleAvailability, storeExampleFilms } from "../exampleFilms.ts";
import { FilmHeroBannerSkeleton, FilmHeroBannerUI } from "./FilmHeroBannerUI.tsx";

storeExampleFilms();

/**
 * Put on each film below, whose own list is empty, so that hasButtons alone decides about the play
 * button.
 */
const trailers: Film["trailers"] = [{ provider: "External", uri: "/media/trailers/ferry.mp4" }];

interface BannerProps {
  film: Film;
  mediaType?: FilmHeroBannerMediaType;
  hasButtons?: boolean;
}

/**
 * Switches both buttons together and keeps the other trailer settings. A banner without a
 * mediaType passes undefined, which makes the parameter fall back to Backdrop.
 */
const configFor = (hasButtons: boolean, mediaType: FilmHeroBannerMediaType = "Backdrop") => {
  const { config } = filmHeroBannerDefaults;
  const playTrailerButton = { ...config.playTrailerButton, show: hasButtons };
  return { mediaType, actionButton: { show: hasButtons }, playTrailerButton };
};

const Banner = ({ film, mediaType, hasButtons = false }: BannerProps) => (
  <FilmHeroBannerUI
    {...filmHeroBannerDefaults}
    config={configFor(hasButtons, mediaType)}
    film={{ ...film, trailers }}
    filmAvailability={getExampleAvailability(film.id, ["NowShowing"])}
  />
);

export const filmHeroBannerExamples = {
  "In a row on the home page": <Banner film={exampleFilms.ferry} />,
  "With its trailer and a button": <Banner film={exampleFilms.signal} hasButtons />,
  "A long title": <Banner film={exampleFilms.steamer} hasButtons />,
  Loading: <FilmHeroBannerSkeleton config={configFor(false)} />,
  "Loading, with a button": <FilmHeroBannerSkeleton config={configFor(true)} />,
};
