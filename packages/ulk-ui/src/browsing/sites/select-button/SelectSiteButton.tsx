/*
 * Draws a toggle button for one site. It holds no state: a click passes the site's id and the
 * error message to `toggleSelectedSite`, and the look follows `isSelected`, which the parent must
 * keep up to date.
 */
import { toggleSelectedSite } from "ulk-domain/browsing";
import type { Site } from "ulk-domain/sales-api/contract";
import { Icon } from "../../../basics/icon/Icon.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import "./SelectSiteButton.css";

interface SelectSiteButtonProps {
  site: Site;
  isSelected: boolean;
  /** Shown when no further cinema can be pinned. */
  errorMessage: string;
  className: string;
}

const css = cssBlock("wx-select-site-button");

/** The star that pins a cinema. */
export const SelectSiteButton = (props: SelectSiteButtonProps) => {
  const { site, isSelected, errorMessage, className } = props;
  const { accessibilityText, i18n } = useUlkContext();
  // The star has no text, so the label joins the action with the cinema's name, and `aria-pressed`
  // tells whether it is pinned.
  return (
    <button
      type="button"
      className={css.block({ active: isSelected }, className)}
      aria-label={`${accessibilityText.selectSiteButtonAriaLabel}: ${i18n.translatable(site.name)}`}
      aria-pressed={isSelected}
      onClick={() => toggleSelectedSite({ siteId: site.id, errorMessage })}
    >
      <Icon name="star" />
    </button>
  );
};
SelectSiteButton.displayName = "SelectSiteButton";
