/*
 * Connects the title to the film context and makes it public. Once FilmOrSkeleton has a film, its
 * rating is looked up and both go to FilmTitleUI, and until then the skeleton stands in.
 */
import { getFilmCensorRating } from "ulk-domain/browsing";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../../basics/public-component/publicComponent.tsx";
import { imageSizeSchema } from "../../../frame/propChecks.ts";
import { headingLevels } from "../../../frame/vocabulary.ts";
import { FilmOrSkeleton } from "../context/FilmOrSkeleton.tsx";
import { FilmTitleSkeleton, FilmTitleUI } from "./FilmTitleUI.tsx";

/**
 * The const assertion keeps "h1" a literal, as a plain string wouldn't fit the elements that the
 * schema allows.
 */
const defaults = { as: "h1" as const, cdnOptions: { censorRatingIcon: { height: 60 } } };

const { object, oneOf, optional, string } = validators;

/**
 * The icon size is nested under cdnOptions here but is a flat prop of FilmTitleUI, so FilmTitle
 * takes it out and passes the remaining props on unchanged.
 */
const schema = object({
  as: oneOf([...headingLevels, "span", "div", "p"]),
  cdnOptions: object({ censorRatingIcon: imageSizeSchema }),
  titleTextClassName: optional(string()),
});

/** The title and rating of the surrounding film. */
export const FilmTitle = ({ cdnOptions, ...props }: CheckedBy<typeof schema>) => (
  <FilmOrSkeleton skeleton={<FilmTitleSkeleton />}>
    {(film) => (
      <FilmTitleUI
        {...props}
        film={film}
        censorRating={getFilmCensorRating(film)}
        censorRatingIconCdnOptions={cdnOptions.censorRatingIcon}
      />
    )}
  </FilmOrSkeleton>
);
FilmTitle.displayName = "FilmTitle";

export const WexelFilmTitleComponent = publicComponent(FilmTitle, defaults, schema);
