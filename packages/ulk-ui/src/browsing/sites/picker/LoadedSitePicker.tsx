/*
 * Lets a visitor choose several cinemas: the chosen ones appear as tags, the remaining ones as a
 * list to add from, with a search form above. The choice lives in the domain store and the search
 * in local state, and the offered cinemas are derived from both. Adding one selects it in the
 * store and ends a search that has nothing else to offer; a tag's button takes its cinema away
 * again.
 */
import { observer } from "mobx-react-lite";
import { useMemo, useState } from "react";
import {
  getSelectedSites,
  isMaximumSelectedSitesReached,
  selectSite,
  unselectSite,
} from "ulk-domain/browsing";
import { configurationSettings } from "ulk-domain/configuration";
import type { Site } from "ulk-domain/sales-api/contract";
import { Tags } from "../../../basics/tag/Tags.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { sortByTranslatedName } from "../compareByTranslatedName.ts";
import { NoSitesFound } from "../search/NoSitesFound.tsx";
import { SiteSearchForm } from "../search/SiteSearchForm.tsx";
import type { SitePickerProps } from "./SitePicker.defaults.ts";
import { UnselectedSiteList } from "./UnselectedSiteList.tsx";
import "../siteRow.css";
import "./SitePicker.css";

interface LoadedSitePickerProps extends SitePickerProps {
  sites: readonly Site[];
}

const css = cssBlock("wx-site-picker");

export const LoadedSitePicker = observer((props: LoadedSitePickerProps) => {
  const { sites, displayText, assets } = props;
  const i18n = useI18n();
  const [searchTerm, setSearchTerm] = useState("");
  const [searchResults, setSearchResults] = useState<readonly Site[]>();
  // Serves only as the key of the search form. A new number makes React mount a fresh form, which
  // empties the field along with any state inside it.
  const [clearedSearches, setClearedSearches] = useState(0);

  const selectedSites = getSelectedSites();
  // Results keep the order that the search gave them; without a search all cinemas are sorted by
  // name. An empty result stays empty, as only undefined falls back to the full list. Chosen
  // cinemas are left out in both cases.
  const offeredSites = useMemo(() => {
    const selectedSiteIds = new Set(selectedSites.map(({ id }) => id));
    const foundSites = searchResults ?? sortByTranslatedName(sites, i18n);
    return foundSites.filter(({ id }) => !selectedSiteIds.has(id));
  }, [sites, searchResults, selectedSites, i18n]);

  const { maximumSelectedSites } = configurationSettings.data.browsing;
  const isMaximumReached = isMaximumSelectedSitesReached();
  // No more can be chosen than the maximum allows or the chain has. With a maximum of 5 and 2
  // cinemas, 2 chosen are all; with 14 cinemas, 3 chosen are not, as the smaller number is 5.
  const areAllSelected = selectedSites.length === Math.min(maximumSelectedSites, sites.length);
  // Follows the maximum, not whether all are chosen: with both of 2 cinemas chosen and a maximum
  // of 5, the ordinary label stays.
  const siteCountLabel = isMaximumReached
    ? displayText.siteCountLabelMaximumSelected
    : displayText.siteCountLabel;
  const siteCount = offeredSites.length;

  // The count is from the render before this choice, so 1 means that the cinema now added was the
  // last one on offer. If a search offers three, the count is 3 and the search stays.
  const add = (siteId: string) => {
    selectSite(siteId);
    if (!searchResults || siteCount > 1) return;
    // The search has found it. Now it would find none, and say so as if it had failed.
    setSearchTerm("");
    // Undefined brings back the full list, where an empty array would mean a search without
    // results.
    setSearchResults(undefined);
    setClearedSearches(clearedSearches + 1);
  };

  // Three cases follow. With cinemas on offer, the count and the list appear. With none on offer
  // but as many chosen as possible, only the count of 0 is left. Otherwise the search has failed,
  // and its message replaces both.
  return (
    <div className={css.block()}>
      <div className={css.element("wrapper")}>
        <div className={css.element("site-search-form-wrapper")}>
          <SiteSearchForm
            key={clearedSearches}
            sites={sites}
            searchInputPlaceholder={displayText.searchInputPlaceholder}
            onSearchResultsChanged={setSearchResults}
            onSearchTermChanged={setSearchTerm}
          />
        </div>
        <Tags
          className="wx-site-picker-selected-site-list"
          tags={sortByTranslatedName(selectedSites, i18n).map(({ id, name }) => ({
            id,
            label: i18n.translatable(name),
            style: "Block",
            color: "Secondary",
            buttonIconName: assets.removeSelectedSiteIconName,
          }))}
          onTagButtonClicked={(siteId) => siteId && unselectSite(siteId)}
        />
        {(siteCount > 0 || areAllSelected) && (
          <p className={css.element("site-count")} role="status">
            {i18n.template(siteCountLabel, { siteCount, maximumSelectedSites })}
          </p>
        )}
      </div>
      {siteCount > 0 && (
        <UnselectedSiteList
          sites={offeredSites}
          isDisabled={isMaximumReached}
          onSiteClicked={add}
        />
      )}
      {siteCount === 0 && !areAllSelected && (
        <NoSitesFound
          className="wx-site-picker-empty-list-message"
          iconName={assets.noSitesFoundIconName}
          message={displayText.noSitesFoundForSearchTermMessage}
          searchTerm={searchTerm}
        />
      )}
    </div>
  );
});
LoadedSitePicker.displayName = "LoadedSitePicker";
