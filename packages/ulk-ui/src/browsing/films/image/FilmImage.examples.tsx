/*
 * Shows the film picture in each state worth looking at: two media types, a film whose id is
 * replaced by "none", and the skeleton.
 */
import type { Film } from "ulk-domain/sales-api/contract";
import { exampleFilms } from "../exampleFilms.ts";
import { FilmImageSkeleton, FilmImageUI } from "./FilmImageUI.tsx";
import type { FilmImageMediaType } from "./filmImages.ts";

interface PictureProps {
  film?: Film;
  mediaType?: FilmImageMediaType;
}

/**
 * The fixed width stands in for a parent's layout; the skeleton example repeats it to match.
 */
const Picture = ({ film = exampleFilms.ferry, mediaType = "Poster" }: PictureProps) => (
  <div style={{ width: 160 }}>
    <FilmImageUI film={film} config={{ mediaType }} />
  </div>
);

export const filmImageExamples = {
  "A poster": <Picture />,
  "A backdrop": <Picture mediaType="Backdrop" />,
  "No picture": <Picture film={{ ...exampleFilms.signal, id: "none" }} />,
  Loading: (
    <div style={{ width: 160 }}>
      <FilmImageSkeleton mediaType="Poster" />
    </div>
  ),
};
