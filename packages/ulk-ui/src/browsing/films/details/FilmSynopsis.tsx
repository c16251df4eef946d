/*
 * Shows the full or the short synopsis of the surrounding film, as the configured length asks.
 * FilmDetail does the drawing, and getFilmSynopsis chooses the text.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { FilmSynopsisLength } from "../../../frame/vocabulary.ts";
import { FilmDetail, filmDetailConfig, filmDetailConfigChecks } from "./FilmDetail.tsx";
import { getFilmSynopsis } from "./filmTexts.ts";
import "./FilmSynopsis.css";

/**
 * Longest prefers the full synopsis but falls back to the short one, so a film with either has a
 * text. With FullOnly, a film that has just a short one shows nothing.
 */
const defaults = {
  config: { ...filmDetailConfig, length: FilmSynopsisLength.Longest },
  displayText: { label: "Synopsis" },
};

const { nonEmptyString, object, oneOf } = validators;

/**
 * Extends the shared checks by the length, so label and layout are configured as for the other
 * details.
 */
const schema = object({
  config: object({ ...filmDetailConfigChecks, length: oneOf(FilmSynopsisLength) }),
  displayText: object({ label: nonEmptyString }),
});

const css = cssBlock("wx-film-synopsis");

export const FilmSynopsis = (props: CheckedBy<typeof schema>) => {
  const i18n = useI18n();
  return (
    <FilmDetail {...props} css={css}>
      {(film) => getFilmSynopsis(film, props.config.length, i18n)}
    </FilmDetail>
  );
};
FilmSynopsis.displayName = "FilmSynopsis";

export const WexelFilmSynopsisComponent = publicComponent(FilmSynopsis, defaults, schema);
