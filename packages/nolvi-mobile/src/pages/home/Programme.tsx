/*
 * Lists the names of all sites, followed by all films with poster and title. Two loaders are
 * nested: the films' one is part of the content shown for the sites, so a failure or delay of the
 * sites also holds back the films. The film list then renders in two passes, first empty and then
 * filled.
 */
import { observer } from "mobx-react-lite";
import { useSharedLanguageText } from "nolvi-mobile-core/settings";
import { useDeferredValue } from "react";
import { getAllFilms, getAllSites, loadFilms, loadSites } from "ulk-domain/browsing";
import { cdnClient } from "ulk-domain/media";
import type { Film } from "ulk-domain/sales-api/contract";
import { Image, Loaded } from "ulk-ui/basics";
import { useI18n } from "ulk-ui/frame";
import { FullPageLoading } from "../../frame/FullPageLoading.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import "./Programme.css";

/**
 * Kept outside the component so that each render passes the same object.
 */
const reader = { contentName: "MobileHomePage" };

/**
 * The deferred value starts as an empty array, so the first pass draws no film and a later,
 * interruptible one draws them all. When the films change afterwards, the former list stays until
 * the new one is ready.
 */
const Films = ({ films }: { films: readonly Film[] }) => {
  const i18n = useI18n();
  // They start below the first screen, which an old phone shows sooner without them.
  const drawnFilms = useDeferredValue(films, []);
  return (
    <ul className="programme__films">
      {drawnFilms.map((film) => (
        <li key={film.id}>
          <Image
            src={cdnClient.instance.film(film).poster({ width: 360 })}
            placeholderType="filmPoster"
            alt=""
            loading="lazy"
          />
          <h3>{i18n.translatable(film.title)}</h3>
        </li>
      ))}
    </ul>
  );
};
Films.displayName = "Films";

/** The chain's cinemas and films. */
export const Programme = observer(() => {
  const { navigation } = useSharedLanguageText(reader).components;
  const i18n = useI18n();
  return (
    <PageSection className="programme">
      <Loaded load={loadSites} data={getAllSites()} loading={<FullPageLoading />}>
        {(sites) => (
          <>
            <h2 className="programme__heading">{navigation.sitesLabel}</h2>
            <ul>
              {sites.map(({ id, name }) => (
                <li key={id} className="programme__site">
                  <h3>{i18n.translatable(name)}</h3>
                </li>
              ))}
            </ul>
            <h2 className="programme__heading">{navigation.filmsLabel}</h2>
            <Loaded load={loadFilms} data={getAllFilms()}>
              {(films) => <Films films={films} />}
            </Loaded>
          </>
        )}
      </Loaded>
    </PageSection>
  );
});
Programme.displayName = "Programme";
