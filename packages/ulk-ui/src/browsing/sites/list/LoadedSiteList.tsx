/*
 * Shows the loaded cinemas as two lists under one search form, the pinned ones above the others.
 * The form reports its results and its term; the results narrow both lists, and each report also
 * takes a new snapshot of the pinned ids. Pressing a star changes the selection in the domain
 * store but not that snapshot, so rows keep their places. The cinemas themselves are looked up in
 * the sites prop, so a reload takes effect without a new search.
 */
import { useMemo, useState } from "react";
import { getSelectedSites } from "ulk-domain/browsing";
import type { Site } from "ulk-domain/sales-api/contract";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { sortByTranslatedName } from "../compareByTranslatedName.ts";
import { NoSitesFound } from "../search/NoSitesFound.tsx";
import { SiteSearchForm } from "../search/SiteSearchForm.tsx";
import type { SiteListProps } from "./SiteList.defaults.ts";
import { SiteListRows } from "./SiteListRows.tsx";
import "../siteRow.css";
import "./SiteList.css";

interface LoadedSiteListProps extends SiteListProps {
  sites: readonly Site[];
}

const css = cssBlock("wx-site-list");

export const LoadedSiteList = ({ sites, ...props }: LoadedSiteListProps) => {
  const { config, displayText, assets } = props;
  const i18n = useI18n();
  const sortedSites = useMemo(() => sortByTranslatedName(sites, i18n), [sites, i18n]);

  // Without results, all selected cinemas count, sorted by name. With results, only the selected
  // ones among them count, in the order in which the store gives them. An empty array is still a
  // search, and leaves none.
  const getPinnedSiteIds = (results?: readonly Site[]) => {
    if (!config.enableSiteSelection) return [];
    const selectedSites = getSelectedSites();
    const pinnedSites = results
      ? selectedSites.filter(({ id }) => results.some((result) => result.id === id))
      : sortByTranslatedName(selectedSites, i18n);
    return pinnedSites.map(({ id }) => id);
  };
  const [searchTerm, setSearchTerm] = useState("");
  // Undefined means that no search is active, an empty array that a search found nothing.
  const [searchResults, setSearchResults] = useState<readonly Site[]>();
  // Kept until the next search: a row that moved as its star is pressed would put another one there.
  const [pinnedSiteIds, setPinnedSiteIds] = useState(getPinnedSiteIds);
  // Both states change together, so that the pinned rows and the others belong to the same
  // results.
  const showResults = (results?: readonly Site[]) => {
    setSearchResults(results);
    setPinnedSiteIds(getPinnedSiteIds(results));
  };
  // Both from the newest list: a cinema that has closed could otherwise be pinned again.
  const pinnedSites = useMemo(
    () => pinnedSiteIds.flatMap((pinnedId) => sites.filter(({ id }) => id === pinnedId)),
    [pinnedSiteIds, sites],
  );
  // Leaves out the ids of the snapshot, not those selected now. If zeche gets its star while
  // schauburg is in the snapshot, zeche stays in this list and schauburg stays above until the
  // next search. The order by name survives, as filtering keeps it.
  const otherSites = useMemo(() => {
    const foundSiteIds = searchResults && new Set(searchResults.map(({ id }) => id));
    return sortedSites.filter(
      ({ id }) => !pinnedSiteIds.includes(id) && (!foundSiteIds || foundSiteIds.has(id)),
    );
  }, [searchResults, sortedSites, pinnedSiteIds]);

  // Counts the cinemas that were found, not the ids: an id whose cinema has left the list must not
  // bring up a heading with no rows. One pinned row is also enough to keep the message about an
  // empty search away.
  const hasPinnedSites = pinnedSites.length > 0;
  return (
    <div className={css.block({ mode: config.mode })}>
      <div className={css.element("site-search-form-wrapper")}>
        <SiteSearchForm
          sites={sortedSites}
          searchInputPlaceholder={displayText.searchInputPlaceholder}
          onSearchResultsChanged={showResults}
          onSearchTermChanged={setSearchTerm}
        />
      </div>
      {hasPinnedSites && (
        <>
          <Heading level="h2" className={css.element("heading")}>
            {displayText.selectedSitesHeading}
          </Heading>
          <div className={css.element("pinned-list")}>
            <SiteListRows {...props} sites={pinnedSites} />
          </div>
          <hr className={css.element("divider")} />
        </>
      )}
      {hasPinnedSites || otherSites.length > 0 ? (
        <>
          {config.enableSiteSelection && (
            <p className={css.element("help-text")}>{displayText.unselectedSitesMessage}</p>
          )}
          <div className={css.element("unpinned-list")}>
            <SiteListRows {...props} sites={otherSites} />
          </div>
        </>
      ) : (
        <NoSitesFound
          className="wx-site-list-empty-list-message"
          iconName={assets.noSitesFoundIconName}
          message={displayText.noSitesFoundForSearchTermMessage}
          searchTerm={searchTerm}
        />
      )}
    </div>
  );
};
LoadedSiteList.displayName = "LoadedSiteList";
