import type { Film } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { DescriptionListItem } from "../../../basics/description-list/DescriptionListItem.tsx";
import { Detail, DetailSkeleton } from "../../../basics/detail/Detail.tsx";
import type { CssBlock } from "../../../frame/cssBlock.ts";
import { FilmOrSkeleton } from "../context/FilmOrSkeleton.tsx";

const { boolean, nonEmptyString, object, optional } = validators;

export const filmDetailConfig = { showLabel: true, inDescriptionList: false };

export const filmDetailConfigChecks = {
  /** In a description list, screen readers get the label in any case. */
  showLabel: boolean(),
  /** Whether a `DescriptionList` surrounds it. */
  inDescriptionList: boolean(),
};

export const filmDetailSchema = object({
  config: object(filmDetailConfigChecks),
  displayText: object({ label: nonEmptyString }),
});
export type FilmDetailProps = CheckedBy<typeof filmDetailSchema>;

/** For details that have a layout of their own unless they are configured. */
export const plainFilmDetailSchema = object({
  config: optional(object(filmDetailConfigChecks)),
  displayText: object({ label: nonEmptyString }),
});
export type PlainFilmDetailProps = CheckedBy<typeof plainFilmDetailSchema>;

interface FilmDetailUIProps extends FilmDetailProps {
  css: CssBlock;
  /** Returns the text to show; without one the whole detail is left out. */
  children: (film: Film) => string;
}

/** One fact of the surrounding film, with its label. */
export const FilmDetail = ({ css, config, displayText, children }: FilmDetailUIProps) => {
  const { showLabel, inDescriptionList } = config;
  const { label } = displayText;
  return (
    <FilmOrSkeleton skeleton={<DetailSkeleton className={css.block({ skeleton: true })} />}>
      {(film) =>
        inDescriptionList ? (
          <DescriptionListItem
            className={css.block()}
            title={label}
            hideTitle={!showLabel}
            displayTextLabel={children(film)}
          />
        ) : (
          <Detail
            className={css.block()}
            label={showLabel ? label : undefined}
            content={children(film)}
          />
        )
      }
    </FilmOrSkeleton>
  );
};
FilmDetail.displayName = "FilmDetail";
