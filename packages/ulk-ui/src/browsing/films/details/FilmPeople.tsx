/*
 * Shows the directors or the cast of the surrounding film as one line of names. Both components
 * hand their own way of finding people to a shared one, which formats the names and leaves layout,
 * label and skeleton to FilmDetail.
 */
import { getFilmActors, getFilmDirectors } from "ulk-domain/browsing";
import type { CastAndCrewMember, Film } from "ulk-domain/sales-api/contract";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import type { CssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { FilmDetail, filmDetailConfig, filmDetailSchema } from "./FilmDetail.tsx";
import type { FilmDetailProps } from "./FilmDetail.tsx";
import { formatPersonNameList } from "./filmTexts.ts";

interface FilmPeopleProps extends FilmDetailProps {
  css: CssBlock;
  getPeople: (film: Film) => readonly CastAndCrewMember[];
}

/**
 * Takes getPeople out and passes the rest on, css included. A film without such people yields an
 * empty text, and FilmDetail then leaves out the label as well.
 */
const FilmPeople = ({ getPeople, ...props }: FilmPeopleProps) => {
  const i18n = useI18n();
  return (
    <FilmDetail {...props}>{(film) => formatPersonNameList(getPeople(film), i18n)}</FilmDetail>
  );
};

const directorsCss = cssBlock("wx-film-directors");
const actorsCss = cssBlock("wx-film-actors");

/**
 * The class block and getter come after the spread, so props can't replace them.
 */
const FilmDirectors = (props: FilmDetailProps) => (
  <FilmPeople {...props} css={directorsCss} getPeople={getFilmDirectors} />
);
FilmDirectors.displayName = "FilmDirectors";

const FilmActors = (props: FilmDetailProps) => (
  <FilmPeople {...props} css={actorsCss} getPeople={getFilmActors} />
);
FilmActors.displayName = "FilmActors";

export const WexelFilmDirectorsComponent = publicComponent(
  FilmDirectors,
  { config: filmDetailConfig, displayText: { label: "Directors" } },
  filmDetailSchema,
);

export const WexelFilmActorsComponent = publicComponent(
  FilmActors,
  { config: filmDetailConfig, displayText: { label: "Cast" } },
  filmDetailSchema,
);
