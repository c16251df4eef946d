/*
 * Shows the runtime of the surrounding film through FilmDetail, with the wording left to
 * formatRuntime.
 */
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import { FilmDetail, filmDetailConfig, filmDetailSchema } from "./FilmDetail.tsx";
import type { FilmDetailProps } from "./FilmDetail.tsx";
import { formatRuntime } from "./filmTexts.ts";

const defaults = { config: filmDetailConfig, displayText: { label: "Runtime" } };

const css = cssBlock("wx-film-runtime");

export const FilmRuntime = (props: FilmDetailProps) => {
  // The format is one of the film texts shared through the context; the component's own
  // displayText holds just the label. A runtime that is zero or unknown gives an empty text, so
  // the detail is left out.
  const { i18n, displayText } = useUlkContext();
  return (
    <FilmDetail {...props} css={css}>
      {(film) => formatRuntime(film.runtimeInMinutes, displayText.film.runtimeFormat, i18n)}
    </FilmDetail>
  );
};
FilmRuntime.displayName = "FilmRuntime";

export const WexelFilmRuntimeComponent = publicComponent(FilmRuntime, defaults, filmDetailSchema);
