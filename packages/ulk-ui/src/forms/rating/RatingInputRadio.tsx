/*
 * Draws one value of a rating as a radio button, with a star or the number in it. It has no state
 * of its own: it gets the chosen value of the whole rating, as the look of a star depends on the
 * stars after it, too.
 */
import { Radio } from "react-aria-components";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";

/** The look of the values. */
export type RatingMode = "stars" | "numbers";

interface RatingInputRadioProps {
  mode: RatingMode;
  value: number;
  maximum: number;
  /** The selected value of the rating. */
  chosen?: number;
}

const css = cssBlock("wx-rating-input-radio");

export const RatingInputRadio = ({ mode, value, maximum, chosen }: RatingInputRadioProps) => {
  const { accessibilityText, assets, i18n } = useUlkContext();
  const isStar = mode === "stars";
  const { starRatingRadioAriaLabelFormat, numberRatingRadioAriaLabelFormat } = accessibilityText;
  const format = isStar ? starRatingRadioAriaLabelFormat : numberRatingRadioAriaLabelFormat;
  // Stars are filled up to the chosen one: with 3 chosen, 1 to 3 are filled, but only 3 is
  // checked. Numbers are never filled.
  const modifiers = {
    filled: isStar && chosen !== undefined && value <= chosen,
    checked: value === chosen,
    icon: isStar,
    number: !isStar,
  };
  // A star has no text, so the label names it, such as "2 out of 5 stars".
  return (
    <Radio
      value={String(value)}
      className={css.block(modifiers)}
      aria-label={i18n.template(format, { value, maximum })}
      data-rating={value}
    >
      {isStar ? (
        <Icon name={assets.starRatingInputRadioIconName} />
      ) : (
        <span className={css.element("radio-inner")}>{value}</span>
      )}
    </Radio>
  );
};
RatingInputRadio.displayName = "RatingInputRadio";
