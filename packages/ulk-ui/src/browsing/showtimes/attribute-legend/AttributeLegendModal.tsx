/*
 * Shows the attributes with their details in a modal, followed by a help text if there is one. It
 * has no state of its own.
 */
import type { MediaSizeOptions } from "ulk-domain/media";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { ShowtimeAttribute } from "ulk-domain/sales-api/contract";
import { AttributeList } from "../../../basics/attributes/AttributeList.tsx";
import { DisplayText } from "../../../basics/display-text/DisplayText.tsx";
import { Modal } from "../../../basics/modal/Modal.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";

interface AttributeLegendModalProps {
  /**
   * Controlled by the parent, which must set it to false in `onClose` for the modal to go away.
   */
  show: boolean;
  heading: string;
  attributes: readonly ShowtimeAttribute[];
  onClose: () => void;
  /** Below the attributes. */
  helpText?: DisplayTextLabel;
  iconCdnOptions: MediaSizeOptions;
}

const css = cssBlock("wx-attribute-legend-modal");

export const AttributeLegendModal = (props: AttributeLegendModalProps) => {
  // The list is the same component as in the legend, but `showDetails` is set here.
  const { show, heading, attributes, onClose, helpText, iconCdnOptions } = props;
  return (
    <Modal className={css.block()} show={show} heading={heading} onClose={onClose}>
      <AttributeList showDetails attributes={attributes} iconCdnOptions={iconCdnOptions} />
      {helpText && <DisplayText label={helpText} className={css.element("help-text")} />}
    </Modal>
  );
};
AttributeLegendModal.displayName = "AttributeLegendModal";
