/*
 * Picks one trailer of the surrounding film and hands it to the video player, with the trailer
 * settings translated into the names the player uses. The film comes from the film context and the
 * preferred provider from the configuration, so neither is a prop. Retrying is handled here too,
 * by counting the clicks and mounting a new player.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { useConfig, useI18n } from "../../../frame/useUlkContext.ts";
import { useFilmContext } from "../../films/context/FilmContextValue.ts";
import { chooseFilmTrailer } from "../chooseFilmTrailer.ts";
import { VideoPlayer } from "../player/VideoPlayer.tsx";
import type { VideoPlayerProps } from "../player/VideoPlayer.tsx";
import { trailerChecks } from "../trailerSettings.ts";

const { object } = validators;

/**
 * The prop type below is derived from this schema, so a check added to one of these groups becomes
 * a prop by itself, but it still has to be passed to the player by hand.
 */
const filmTrailerSchema = object({
  config: object(trailerChecks.config),
  displayText: object(trailerChecks.displayText),
  assets: object(trailerChecks.assets),
  events: object(trailerChecks.events),
});

type FilmTrailerProps = CheckedBy<typeof filmTrailerSchema> & Pick<VideoPlayerProps, "ref">;

/** Plays the trailer of the film around it. */
export const FilmTrailer = observer((props: FilmTrailerProps) => {
  const { config, displayText, assets, events } = props;
  const { film } = useFilmContext();
  const { preferredTrailerProvider } = useConfig().film;
  const i18n = useI18n();
  const [retries, setRetries] = useState(0);
  const trailer = film && chooseFilmTrailer(film, preferredTrailerProvider);
  // Stays below the hooks, as React needs the same hooks in each render. Nothing is drawn while
  // there is no film or no trailer to choose.
  if (!trailer) return null;

  return (
    <VideoPlayer
      key={retries}
      ref={props.ref}
      className="wx-film-trailer"
      title={i18n.translatable(film.title)}
      src={trailer.uri}
      displayText={{
        failedToLoadTitle: displayText.failedToLoadTrailerTitle,
        failedToLoadRetryButtonLabel: displayText.failedToLoadTrailerRetryButtonLabel,
      }}
      assets={{ failedToLoadIconName: assets.failedToLoadTrailerIconName }}
      events={{
        onVideoLoaded: events.onTrailerLoaded,
        onVideoFailedToLoad: events.onTrailerFailedToLoad,
        onVideoError: events.onTrailerError,
        // The count is the player's key, so going from 0 to 1 makes React discard the failed
        // player and mount a fresh one with the same address.
        onRetryButtonClicked: () => setRetries(retries + 1),
      }}
      controls={config.showControls || undefined}
      autoPlay={config.autoPlay}
      muted={config.muted}
      loop={config.loop}
      onClick={events.onTrailerClick}
      onPlay={events.onTrailerPlay}
      onPause={events.onTrailerPause}
      onEnded={events.onTrailerEnded}
    />
  );
});
FilmTrailer.displayName = "FilmTrailer";
