/*
 * Draws a modal with a list of cinemas in which a tap on one is already the choice, so there is no
 * button to confirm it. It holds no state: the caller opens it through show and receives the
 * cinema through onSiteClicked.
 */
import { useSitesLanguageText } from "nolvi-mobile-core/settings";
import type { Site } from "ulk-domain/sales-api/contract";
import { Heading } from "ulk-ui/basics";
import { WexelSiteListComponent } from "ulk-ui/browsing/sites";
import { cssBlock } from "ulk-ui/frame";
import { MobileModal } from "../../controls/MobileModal.tsx";
import { ModalPadding } from "../../controls/ModalContent.tsx";
import "./searchFieldLabel.css";
import "./SitePickerModal.css";

interface SingleSitePickerModalProps {
  show: boolean;
  onClose: () => void;
  /**
   * A tap doesn't call onClose as well: the caller has to hide the modal itself, as
   * SiteSelectorDropdown does before it passes the cinema on.
   */
  onSiteClicked: (site: Site) => void;
}

const css = cssBlock("nm-single-site-picker-modal");
/**
 * The modal carries this block too, so that the rules in SitePickerModal.css apply to both modals.
 */
const sharedCss = cssBlock("nm-site-picker-modal");

/** Lets the guest choose one cinema for a page. */
export const SingleSitePickerModal = (props: SingleSitePickerModalProps) => {
  const { show, onClose, onSiteClicked } = props;
  const { components, omnichannel } = useSitesLanguageText();
  const { heading, searchInputLabel } = components.singleSitePicker;
  return (
    <MobileModal
      show={show}
      onClose={onClose}
      heading={heading}
      className={css.block({}, sharedCss.block())}
      padding={ModalPadding.Top}
    >
      <Heading level="h3" className={sharedCss.element("search-field-label")}>
        {searchInputLabel}
      </Heading>
      <WexelSiteListComponent displayText={omnichannel.siteList} events={{ onSiteClicked }} />
    </MobileModal>
  );
};
SingleSitePickerModal.displayName = "SingleSitePickerModal";
