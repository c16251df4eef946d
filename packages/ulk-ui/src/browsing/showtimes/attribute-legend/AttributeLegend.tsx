/*
 * Lists attributes under a heading and explains them in a modal that its button opens. The open
 * state lives here and the modal only reports that it wants to close. The same attributes, heading
 * and icon sizes go to both the list and the modal.
 */
import { useState } from "react";
import type { MediaSizeOptions } from "ulk-domain/media";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { ShowtimeAttribute } from "ulk-domain/sales-api/contract";
import { AttributeList } from "../../../basics/attributes/AttributeList.tsx";
import { Button } from "../../../basics/button/Button.tsx";
import { VisuallyHidden } from "../../../basics/visually-hidden/VisuallyHidden.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { ButtonColor } from "../../../frame/vocabulary.ts";
import { getHiddenWords } from "../../../texts/hiddenTexts.ts";
import { AttributeLegendModal } from "./AttributeLegendModal.tsx";
import "./AttributeLegend.css";

interface AttributeLegendProps {
  heading: string;
  /** Without it only screen readers say the heading. */
  showLabel: boolean;
  attributes: readonly ShowtimeAttribute[];
  viewLegendButtonLabel: string;
  /**
   * Shown in the modal only.
   */
  modalHelpText?: DisplayTextLabel;
  iconCdnOptions: MediaSizeOptions;
}

const css = cssBlock("wx-attribute-legend");

/** The icons of attributes, and a button that explains them. */
export const AttributeLegend = (props: AttributeLegendProps) => {
  // `isOpen` goes from undefined to true on the first click and to false on closing. It never
  // returns to undefined, so after its first use the modal stays mounted and is merely told not to
  // show.
  const { heading, showLabel, attributes, viewLegendButtonLabel, iconCdnOptions } = props;
  // Undefined until it is first opened: a cinema's programme would otherwise have a modal for each film.
  const [isOpen, setIsOpen] = useState<boolean>();
  // The heading is visible only if `showLabel` is set and `getHiddenWords` returns nothing for it.
  // Otherwise it is still in the page for screen readers, so the list doesn't lose its name.
  return (
    <div className={css.block()}>
      {showLabel && !getHiddenWords(heading) ? (
        <div className={css.element("heading")}>{heading}</div>
      ) : (
        <VisuallyHidden as="div">{heading}</VisuallyHidden>
      )}
      <AttributeList attributes={attributes} iconCdnOptions={iconCdnOptions} />
      <Button
        className={css.element("view-button")}
        color={ButtonColor.Tertiary}
        label={viewLegendButtonLabel}
        onClick={() => setIsOpen(true)}
      />
      {isOpen !== undefined && (
        <AttributeLegendModal
          show={isOpen}
          heading={heading}
          attributes={attributes}
          onClose={() => setIsOpen(false)}
          helpText={props.modalHelpText}
          iconCdnOptions={iconCdnOptions}
        />
      )}
    </div>
  );
};
AttributeLegend.displayName = "AttributeLegend";
