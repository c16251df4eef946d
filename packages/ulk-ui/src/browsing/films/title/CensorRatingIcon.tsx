/*
 * Shows a rating as an icon and changes to its text when the icon can't be loaded. There is no
 * check beforehand: the image is tried first, and its error event sets the state that draws the
 * text instead. Both forms carry the description as their title.
 */
import { useState } from "react";
import { cdnClient } from "ulk-domain/media";
import type { MediaSizeOptions } from "ulk-domain/media";
import type { CensorRating } from "ulk-domain/sales-api/contract";
import { Image } from "../../../basics/image/Image.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import "./CensorRatingIcon.css";

interface CensorRatingIconProps {
  censorRating: CensorRating;
  cdnOptions?: MediaSizeOptions;
  className?: string;
}

const css = cssBlock("wx-censor-rating-icon");

/** A film's age rating: the chain's icon, or a text if it has none. */
export const CensorRatingIcon = ({
  censorRating,
  cdnOptions,
  className,
}: CensorRatingIconProps) => {
  const i18n = useI18n();
  // Begins as false, so the text appears only after an attempt to load the icon.
  const [hasFailed, setHasFailed] = useState(false);
  const classification = i18n.translatable(censorRating.classification);
  const description = i18n.translatable(censorRating.classificationDescription);
  // Reduces the classification to letters and digits for use as a modifier name, so that "PG-13"
  // becomes "PG13" and styles can address a single rating. The visible text keeps its original
  // form.
  const type = classification.replaceAll(/[^a-z\d]/gi, "");
  return (
    <div className={css.block({}, className)}>
      {hasFailed ? (
        <span className={css.element("classification", { [type]: true })} title={description}>
          {classification}
        </span>
      ) : (
        <Image
          className={css.element("img")}
          src={cdnClient.instance.censorRating(censorRating.id).icon(cdnOptions)}
          alt={classification}
          title={description}
          // A drawing takes an old phone as long as a film's card.
          loading="lazy"
          onError={() => setHasFailed(true)}
        />
      )}
    </div>
  );
};
CensorRatingIcon.displayName = "CensorRatingIcon";
