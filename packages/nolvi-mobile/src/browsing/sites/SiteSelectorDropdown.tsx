import { observer } from "mobx-react-lite";
import { useSitesLanguageText } from "nolvi-mobile-core/settings";
import { useState } from "react";
import type { Ref } from "react";
import { getSelectedSites } from "ulk-domain/browsing";
import type { Site } from "ulk-domain/sales-api/contract";
import { Icon, VisuallyHidden } from "ulk-ui/basics";
import { cssBlock, lazyComponent, useI18n } from "ulk-ui/frame";
import { formatSelectedSitesCaption } from "./formatSelectedSitesCaption.ts";
import "./SiteSelectorDropdown.css";

interface SiteSelectorDropdownProps {
  hideHeader: boolean;
  /** For a page that shows one cinema. Otherwise the guest chooses those that films are shown for. */
  singleSelection?: { selectedSite?: Site; onSiteSelected: (site: Site) => void };
  /** Of the button. */
  ref?: Ref<HTMLButtonElement>;
}

const SitePickerModal = lazyComponent(
  async () => (await import("./SitePickerModal.tsx")).SitePickerModal,
);
const SingleSitePickerModal = lazyComponent(
  async () => (await import("./SingleSitePickerModal.tsx")).SingleSitePickerModal,
);

const css = cssBlock("nm-site-selector-dropdown");

/** Names the selected cinemas, and opens a modal to change them. */
export const SiteSelectorDropdown = observer((props: SiteSelectorDropdownProps) => {
  const { hideHeader, singleSelection, ref } = props;
  const { sitePicker, singleSitePicker, siteDropdownWrapper } = useSitesLanguageText().components;
  const i18n = useI18n();
  const [isOpen, setIsOpen] = useState(false);
  // Its code is loaded with the first tap, and it stays to close with an animation.
  const [wasOpened, setWasOpened] = useState(false);
  const open = () => {
    setIsOpen(true);
    setWasOpened(true);
  };
  const close = () => setIsOpen(false);

  const shownSites = singleSelection
    ? [singleSelection.selectedSite].filter((site) => site !== undefined)
    : getSelectedSites();
  const caption = formatSelectedSitesCaption(shownSites, i18n);
  const text = caption ?? siteDropdownWrapper.placeholder;
  const { heading } = singleSelection ? singleSitePicker : sitePicker;
  return (
    <div className={css.block()}>
      {!hideHeader && <VisuallyHidden as="h2">{heading}</VisuallyHidden>}
      <button
        ref={ref}
        type="button"
        className={css.element("button")}
        aria-haspopup="listbox"
        aria-expanded={isOpen || undefined}
        aria-label={text}
        // The names of cinemas alone don't say that others can be chosen.
        aria-description={heading}
        onClick={open}
      >
        <span className={css.element("wrapper")}>
          <span className={css.element("text", { placeholder: !caption })}>{text}</span>
          <Icon name="location-pin" className={css.element("location-icon")} />
        </span>
      </button>
      {wasOpened &&
        (singleSelection ? (
          <SingleSitePickerModal
            show={isOpen}
            onClose={close}
            onSiteClicked={(site) => {
              close();
              singleSelection.onSiteSelected(site);
            }}
          />
        ) : (
          <SitePickerModal show={isOpen} onClose={close} />
        ))}
    </div>
  );
});
SiteSelectorDropdown.displayName = "SiteSelectorDropdown";
