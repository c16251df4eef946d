/*
 * Shows the description of a film's classification, as bare text or as an item of a description
 * list, depending on config. The film comes from the surrounding context through FilmOrSkeleton,
 * which calls the child function once the film is there and until then shows the skeleton if the
 * app uses them.
 */
import { DescriptionListItem } from "../../../basics/description-list/DescriptionListItem.tsx";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { FilmOrSkeleton } from "../context/FilmOrSkeleton.tsx";
import { plainFilmDetailSchema } from "./FilmDetail.tsx";
import type { PlainFilmDetailProps } from "./FilmDetail.tsx";
import { getClassificationDescription } from "./filmTexts.ts";
import "./FilmClassificationDescription.css";

const defaults = { displayText: { label: "Classification description" } };

const css = cssBlock("wx-film-classification-description");

export const FilmClassificationDescription = ({ config, displayText }: PlainFilmDetailProps) => {
  const i18n = useI18n();
  return (
    <FilmOrSkeleton skeleton={<div className={css.block({ skeleton: true }, "wx-skeleton")} />}>
      {(film) => {
        const description = getClassificationDescription(film, i18n);
        // A missing config also means bare text. Past this return config is known to be set, so
        // showLabel can be read without a check.
        if (!config?.inDescriptionList)
          return description && <span className={css.block()}>{description}</span>;
        // The item gets its title even when that is hidden, and the description even when there is
        // none.
        return (
          <DescriptionListItem
            className={css.block()}
            title={displayText.label}
            hideTitle={!config.showLabel}
            description={description}
          />
        );
      }}
    </FilmOrSkeleton>
  );
};
FilmClassificationDescription.displayName = "FilmClassificationDescription";

export const WexelFilmClassificationDescriptionComponent = publicComponent(
  FilmClassificationDescription,
  defaults,
  plainFilmDetailSchema,
);
