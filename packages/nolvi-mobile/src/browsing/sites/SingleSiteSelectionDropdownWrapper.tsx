/*
 * Puts the cinema dropdown above a message that asks for a cinema while none is selected. The page
 * owns the selection: it comes in as selectedSite, and a choice goes back through onSiteSelected.
 */
import { useSitesLanguageText } from "nolvi-mobile-core/settings";
import { useRef } from "react";
import type { Site } from "ulk-domain/sales-api/contract";
import { Message } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { SiteSelectorDropdown } from "./SiteSelectorDropdown.tsx";

interface SingleSiteSelectionDropdownWrapperProps {
  hideHeader: boolean;
  hideNoSiteSelectedMessage: boolean;
  selectedSite?: Site;
  /** Called only with another cinema. */
  onSiteSelected: (site: Site) => void;
}

const css = cssBlock("nm-single-site-selection-dropdown-wrapper");

/** The cinema that a page shows, or the request to choose one. */
export const SingleSiteSelectionDropdownWrapper = (
  props: SingleSiteSelectionDropdownWrapperProps,
) => {
  const { hideHeader, hideNoSiteSelectedMessage, selectedSite, onSiteSelected } = props;
  // The dropdown keeps to itself whether its modal is open, so the message opens it by clicking
  // the dropdown's button through this ref.
  const dropdown = useRef<HTMLButtonElement>(null);
  const texts = useSitesLanguageText().components.siteDropdownWrapper;
  // Compares ids, so another object for the same cinema is no change. With "schauburg" selected,
  // tapping it again reports nothing; with none selected the id is undefined, and the first choice
  // is reported.
  const select = (site: Site) => {
    if (site.id !== selectedSite?.id) onSiteSelected(site);
  };
  return (
    <div className={css.block()}>
      <div className={css.element("site-selector-dropdown-wrapper")}>
        <SiteSelectorDropdown
          ref={dropdown}
          hideHeader={hideHeader}
          singleSelection={{ selectedSite, onSiteSelected: select }}
        />
      </div>
      {!selectedSite?.id && !hideNoSiteSelectedMessage && (
        <Message
          iconName="location-info-message"
          title={texts.noSiteSelectedMessageTitle}
          description={texts.noSiteSelectedMessageDescription}
          onClick={() => dropdown.current?.click()}
        />
      )}
    </div>
  );
};
SingleSiteSelectionDropdownWrapper.displayName = "SingleSiteSelectionDropdownWrapper";
