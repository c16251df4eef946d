import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { getAllFilms, getAllSites, loadFilms, loadSites } from "ulk-domain/browsing";
import { cdnClient } from "ulk-domain/media";
import { LoadFailed } from "./LoadFailed.tsx";
import "./Programme.css";

/** The chain's cinemas and films. */
export const Programme = observer(() => {
  const [hasFailed, setHasFailed] = useState(false);
  const load = () => {
    setHasFailed(false);
    Promise.all([loadSites(), loadFilms()]).catch(() => setHasFailed(true));
  };
  useEffect(load, []);

  const [sites, films] = [getAllSites(), getAllFilms()];
  if (!sites || !films)
    return hasFailed ? <LoadFailed onRetry={load} /> : <p role="status">Loading …</p>;
  if (sites.length === 0 && films.length === 0) return <p>Nothing is on at the moment.</p>;

  return (
    <div className="programme">
      <h2>Cinemas</h2>
      <ul>
        {sites.map((site) => (
          <li key={site.id} className="programme__site">
            <h3>{site.name.text}</h3>
          </li>
        ))}
      </ul>
      <h2>Films</h2>
      <ul className="programme__films">
        {films.map((film) => (
          <li key={film.id}>
            <img src={cdnClient.instance.film(film).poster({ width: 360 })} alt="" loading="lazy" />
            <h3>{film.title.text}</h3>
          </li>
        ))}
      </ul>
    </div>
  );
});
Programme.displayName = "Programme";
