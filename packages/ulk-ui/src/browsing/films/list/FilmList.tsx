/*
 * Connects the film list to the domain stores. It reads the films that fit the cinema and the
 * filter, sorts them and lets `Loaded` choose between skeleton, empty message, failure message and
 * `LoadedFilmList`. As an observer it draws again when films, promotions or filters that it has
 * read change.
 */
import { observer } from "mobx-react-lite";
import { getFenraFilmsForComponent, sortFilms } from "ulk-domain/browsing";
import { getFilmListFilms, getFilmListSiteIds, loadFilmList } from "ulk-domain/filters";
import { getMemberHash } from "ulk-domain/member/account";
import { getFailedMessage } from "../../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { useRefreshMember } from "../../../frame/hooks/useRefreshMember.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { filmListDefaults, filmListSchema } from "./FilmList.defaults.ts";
import type { FilmListProps } from "./FilmList.defaults.ts";
import { FilmListSkeleton } from "./FilmListSkeleton.tsx";
import { LoadedFilmList } from "./LoadedFilmList.tsx";
import { NoFilmsMessage } from "./NoFilmsMessage.tsx";

/** The films of one cinema, of the guest's cinemas or of all, as far as they pass a filter. */
export const FilmList = observer((props: FilmListProps) => {
  const { siteId, config } = props;
  const { filter, componentId, maximumFilms, sortingMethod } = config;
  // Rewards open films for booking earlier.
  useRefreshMember();
  const i18n = useI18n();
  const list = { siteId, filter, componentId };
  const films = getFilmListFilms(list);
  const promotedFilms = getFenraFilmsForComponent(componentId);
  // The loader uses only `list`. The cinemas and the member hash are among `args` because a change
  // in them calls for a new load, even though the loader ignores them. Sorting waits until there
  // are films, and it also receives the promoted films and the maximum.
  return (
    <Loaded
      load={(..._changes: readonly unknown[]) => loadFilmList(list)}
      args={[list, getFilmListSiteIds(list), getMemberHash()]}
      data={films && sortFilms(films, i18n, { promotedFilms, siteId, maximumFilms, sortingMethod })}
      skeleton={<FilmListSkeleton config={config} />}
      empty={<NoFilmsMessage {...props} />}
      failed={getFailedMessage(props, "wx-film-list-message")}
    >
      {(sortedFilms) => <LoadedFilmList {...props} films={sortedFilms} />}
    </Loaded>
  );
});
FilmList.displayName = "FilmList";

/**
 * What pages use: the list together with its defaults and the schema for its settings.
 */
export const WexelFilmListComponent = publicComponent(FilmList, filmListDefaults, filmListSchema);
