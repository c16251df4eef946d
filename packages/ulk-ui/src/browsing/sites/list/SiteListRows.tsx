/*
 * Draws the given cinemas as rows, each with a link and, where pinning is enabled, a star beside
 * it. Order and selection of rows are the caller's; which stars are lit comes from the domain
 * store. A pressed star draws this component again through the observer, while the memoised links
 * are left alone.
 */
import { observer } from "mobx-react-lite";
import { memo } from "react";
import { getSelectedSiteIds } from "ulk-domain/browsing";
import type { Site } from "ulk-domain/sales-api/contract";
import { Link } from "../../../basics/link/Link.tsx";
import { RowList } from "../../../basics/row-list/RowList.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { SelectSiteButton } from "../select-button/SelectSiteButton.tsx";
import { formatSiteAddressLine } from "../siteAddress.ts";
import { SiteListMode } from "./SiteList.defaults.ts";
import type { SiteListProps } from "./SiteList.defaults.ts";

interface SiteListRowsProps extends SiteListProps {
  sites: readonly Site[];
}

const listCss = cssBlock("wx-site-list-filtered-site-list");
const css = cssBlock("wx-site-list-filtered-site");
/**
 * Kept outside the component so that each render passes the same object.
 */
const spring = { stiffness: 400, damping: 30 };

/**
 * The memo below compares these by identity. The caller must hand on the functions as they come
 * from the settings: a new arrow function per render would draw every link again.
 */
interface SiteDetailsLinkProps {
  site: Site;
  siteUrlFactory?: (site: Site) => string;
  onSiteClicked?: (site: Site) => void;
}

/** Not drawn again as a star is pressed or a key typed. */
const SiteDetailsLink = memo(({ site, siteUrlFactory, onSiteClicked }: SiteDetailsLinkProps) => {
  const i18n = useI18n();
  const address = formatSiteAddressLine(site, i18n);
  // Without a factory the link gets no address, and without a handler no click function. An empty
  // address leaves out its span.
  return (
    <Link
      className={css.element("details-wrapper")}
      href={siteUrlFactory?.(site)}
      onClick={onSiteClicked && (() => onSiteClicked(site))}
    >
      <span className={css.element("name")}>{i18n.translatable(site.name)}</span>
      {address && <span className={css.element("address")}>{address}</span>}
    </Link>
  );
});
SiteDetailsLink.displayName = "SiteDetailsLink";

export const SiteListRows = observer((props: SiteListRowsProps) => {
  const { sites, config, displayText, events } = props;
  // Read here rather than in the function for a row, which is handed to RowList to call. This way
  // the observer itself notices a change and passes each row its new state.
  const selectedSiteIds = getSelectedSiteIds();
  // Only the list mode passes the spring on; a grid gets undefined.
  return (
    <RowList
      items={sites}
      className={listCss.block()}
      itemClassName={css.block()}
      spring={config.mode === SiteListMode.List ? spring : undefined}
    >
      {(site) => (
        <>
          <SiteDetailsLink
            site={site}
            siteUrlFactory={config.siteUrlFactory}
            onSiteClicked={events.onSiteClicked}
          />
          {config.enableSiteSelection && (
            <SelectSiteButton
              className={css.element("select-site-button")}
              site={site}
              isSelected={selectedSiteIds.includes(site.id)}
              errorMessage={displayText.maxSitesSelectedErrorMessage}
            />
          )}
        </>
      )}
    </RowList>
  );
});
SiteListRows.displayName = "SiteListRows";
