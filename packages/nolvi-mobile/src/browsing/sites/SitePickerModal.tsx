/*
 * Draws a modal in which the guest can select several cinemas. The toolkit's picker inside is
 * given no handler, and no selection passes through this component. The footer button calls the
 * same onClose as the modal does, so it neither saves nor discards anything here.
 */
import { useSitesLanguageText } from "nolvi-mobile-core/settings";
import { Heading } from "ulk-ui/basics";
import { WexelSitePickerComponent } from "ulk-ui/browsing/sites";
import { cssBlock } from "ulk-ui/frame";
import { MobileModal } from "../../controls/MobileModal.tsx";
import { ModalPadding } from "../../controls/ModalContent.tsx";
import { ModalFooterButton } from "../../controls/ModalFooterButton.tsx";
import "./searchFieldLabel.css";
import "./SitePickerModal.css";

interface SitePickerModalProps {
  show: boolean;
  onClose: () => void;
}

/**
 * SingleSitePickerModal uses this block name as well, for its own class and its search label, so a
 * change to the name or its styles concerns both modals.
 */
const css = cssBlock("nm-site-picker-modal");

/** Changes the cinemas that films are shown for. */
export const SitePickerModal = ({ show, onClose }: SitePickerModalProps) => {
  const { components, omnichannel } = useSitesLanguageText();
  const { heading, searchInputLabel, actionButtonLabel } = components.sitePicker;
  return (
    <MobileModal
      show={show}
      onClose={onClose}
      heading={heading}
      className={css.block()}
      padding={ModalPadding.Top}
      footer={<ModalFooterButton label={actionButtonLabel} onClick={onClose} />}
    >
      <Heading level="h3" className={css.element("search-field-label")}>
        {searchInputLabel}
      </Heading>
      <WexelSitePickerComponent displayText={omnichannel.sitePicker} />
    </MobileModal>
  );
};
SitePickerModal.displayName = "SitePickerModal";
