/*
 * Finds the film for one position in a component's promoted order and draws it as a hero banner.
 * Loaded starts the three requests, but the film itself is read from the stores while rendering,
 * so the observer draws again as they fill. Until there is a film, the skeleton shows.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import {
  getAllFilms,
  getFenraFilmsForComponent,
  getFilmAvailability,
  loadAllFilmAvailabilities,
  loadFenraFilmsForComponent,
  loadFilms,
  sortFilmsByMarketingOrder,
} from "ulk-domain/browsing";
import { EntityType } from "ulk-domain/marketing-rules";
import { getMemberHash } from "ulk-domain/member/account";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { useI18n } from "../../../frame/useUlkContext.ts";
import type { FilmHeroBannerSettings } from "./FilmHeroBanner.defaults.ts";
import { FilmHeroBannerSkeleton, FilmHeroBannerUI } from "./FilmHeroBannerUI.tsx";

interface FilmHeroBannerFenraProps extends FilmHeroBannerSettings {
  componentId: string;
  /** From 0. */
  sequenceIndex: number;
}

/** The hash stands for the member, to whom other films may be promoted. */
const load = (componentId: string, _memberHash?: string) =>
  Promise.all([
    loadFenraFilmsForComponent(EntityType.FilmHeroBanner, componentId),
    loadFilms(),
    loadAllFilmAvailabilities(),
  ]);

/** With fewer promoted films than banners, the others follow in their usual order. */
const useFilmAt = (componentId: string, sequenceIndex: number) => {
  const i18n = useI18n();
  const films = getAllFilms();
  const promotedFilms = getFenraFilmsForComponent(componentId);
  // Stays undefined until both lists are there, and sorts again only when one of them or the
  // language formatter changes.
  const sortedFilms = useMemo(
    () => films && promotedFilms && sortFilmsByMarketingOrder(films, promotedFilms, i18n),
    [films, promotedFilms, i18n],
  );
  const film = sortedFilms?.[sequenceIndex];
  // An absent film counts as an error only once the list is sorted; before that it is merely not
  // loaded. With three films, positions 0 to 2 work and 3 throws. This happens while rendering,
  // outside Loaded, so a component further up has to catch it.
  if (sortedFilms && !film)
    throw new Error(`No film for sequenceIndex ${sequenceIndex} for componentId ${componentId}.`);
  // Holds the film back until its availability is known too, since the banner is drawn with both.
  return film && getFilmAvailability(film.id) && film;
};

export const FilmHeroBannerFenra = observer((props: FilmHeroBannerFenraProps) => {
  const { componentId, sequenceIndex, ...settings } = props;
  return (
    <Loaded
      load={load}
      args={[componentId, getMemberHash()]}
      data={useFilmAt(componentId, sequenceIndex)}
      skeleton={<FilmHeroBannerSkeleton config={settings.config} />}
      failed={getFailedMessage(settings, "wx-film-hero-banner-message")}
    >
      {(film) => (
        <FilmHeroBannerUI
          {...settings}
          film={film}
          filmAvailability={getFilmAvailability(film.id)}
        />
      )}
    </Loaded>
  );
});
FilmHeroBannerFenra.displayName = "FilmHeroBannerFenra";
