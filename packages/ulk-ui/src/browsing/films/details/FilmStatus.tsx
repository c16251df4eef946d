/*
 * Turns the availability of the surrounding film into a short text. The status is a key into
 * filmStatusLabels, which names the text to take from the film texts.
 */
import { observer } from "mobx-react-lite";
import { getFilmStatus } from "ulk-domain/browsing";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import { useFilmContext } from "../context/FilmContextValue.ts";
import { filmStatusLabels } from "./filmStatusLabels.ts";
import "./FilmStatus.css";

const css = cssBlock("wx-film-status");

/** Whether the surrounding film is showing, or how soon it will. */
export const FilmStatus = observer(() => {
  const { filmAvailability } = useFilmContext();
  const { config, displayText } = useUlkContext();
  // Without availability the status can't be told yet, so a skeleton stands in, unless the
  // settings turn skeletons off.
  if (!filmAvailability)
    return config.enableSkeletonLoadingIndicators ? (
      <span className={css.block({ skeleton: true }, "wx-skeleton")} />
    ) : null;
  // May be empty, in which case nothing is drawn.
  const status = getFilmStatus(filmAvailability);
  return (
    status && <span className={css.block()}>{displayText.film[filmStatusLabels[status]]}</span>
  );
});
FilmStatus.displayName = "FilmStatus";
