/*
 * Shows the release date of the surrounding film in a format that can be configured. FilmDetail
 * supplies the layout and the skeleton, and the text is made only once there is a film.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { FilmDetail, filmDetailConfig, filmDetailConfigChecks } from "./FilmDetail.tsx";

/**
 * The format refers to the value by the name date, which the component passes in. With this
 * pattern, 2026-12-17 reads 17 December 2026 in English.
 */
const defaults = {
  config: filmDetailConfig,
  displayText: { label: "Release date", format: "${date|d|D MMMM YYYY}" },
};

const { nonEmptyString, object } = validators;

const schema = object({
  config: object(filmDetailConfigChecks),
  displayText: object({ label: nonEmptyString, format: nonEmptyString }),
});

const css = cssBlock("wx-film-release-date");

export const FilmReleaseDate = (props: CheckedBy<typeof schema>) => {
  const i18n = useI18n();
  return (
    <FilmDetail {...props} css={css}>
      {(film) => i18n.template(props.displayText.format, { date: film.releaseDate })}
    </FilmDetail>
  );
};
FilmReleaseDate.displayName = "FilmReleaseDate";

export const WexelFilmReleaseDateComponent = publicComponent(FilmReleaseDate, defaults, schema);
