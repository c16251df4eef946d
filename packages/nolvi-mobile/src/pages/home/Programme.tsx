import { observer } from "mobx-react-lite";
import { useAppDisplayText, useSharedLanguageText } from "nolvi-mobile-core/settings";
import { useDeferredValue, useEffect, useState } from "react";
import { getAllFilms, getAllSites, loadFilms, loadSites } from "ulk-domain/browsing";
import { withTimeout } from "ulk-domain/http";
import { cdnClient } from "ulk-domain/media";
import { Image } from "ulk-ui/basics";
import { FullPageErrorMessage } from "../../frame/FullPageErrorMessage.tsx";
import { FullPageLoading } from "../../frame/FullPageLoading.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import "./Programme.css";

const reader = { contentName: "MobileHomePage" };

/** In milliseconds: what comes later still takes the message's place. */
const patience = 15_000;

/** The chain's cinemas and films. */
export const Programme = observer(() => {
  const { error, label } = useAppDisplayText().common;
  const { navigation } = useSharedLanguageText(reader).components;
  const [hasFailed, setHasFailed] = useState(false);
  const load = () => {
    setHasFailed(false);
    withTimeout(() => Promise.all([loadSites(), loadFilms()]), patience).catch(() =>
      setHasFailed(true),
    );
  };
  useEffect(load, []);

  const [sites, films] = [getAllSites(), getAllFilms()];
  // They begin below the first screen, which an old phone shows sooner without them.
  const drawnFilms = useDeferredValue(films, []);
  if (!sites || !films)
    return hasFailed ? (
      <FullPageErrorMessage
        title={error.title}
        description={error.message}
        buttonProps={{ label: label.retry, onClick: load }}
      />
    ) : (
      <FullPageLoading />
    );

  return (
    <PageSection className="programme">
      <h2>{navigation.sitesLabel}</h2>
      <ul>
        {sites.map((site) => (
          <li key={site.id} className="programme__site">
            <h3>{site.name.text}</h3>
          </li>
        ))}
      </ul>
      <h2>{navigation.filmsLabel}</h2>
      <ul className="programme__films">
        {drawnFilms?.map((film) => (
          <li key={film.id}>
            <Image
              src={cdnClient.instance.film(film).poster({ width: 360 })}
              placeholderType="filmPoster"
              alt=""
              loading="lazy"
            />
            <h3>{film.title.text}</h3>
          </li>
        ))}
      </ul>
    </PageSection>
  );
});
Programme.displayName = "Programme";
