/*
 * Turns sites into plain searchable values, lets `SearchInput` match them, and translates its
 * results back into the original sites. The id is the link between the two forms, so it must be
 * unique among `sites`. The term itself goes straight from the input to the parent.
 */
import { useMemo } from "react";
import type { FormEvent } from "react";
import type { Site } from "ulk-domain/sales-api/contract";
import { SearchInput } from "../../../forms/search-input/SearchInput.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { getSiteAddressLines } from "../siteAddress.ts";

interface SiteSearchFormProps {
  sites: readonly Site[];
  searchInputPlaceholder: string;
  /** Called with the cinemas that match, in the order of `sites`, or with none while there is no term. */
  onSearchResultsChanged: (results?: readonly Site[]) => void;
  onSearchTermChanged: (searchTerm: string) => void;
}

const css = cssBlock("wx-site-search-form");

/**
 * The paths point into the objects built in `values`. A match in the name counts twice as much as
 * one in an address line.
 */
const searchKeys = [
  { name: "name", weight: 1 },
  { name: "translatedAddress.line1", weight: 0.5 },
  { name: "translatedAddress.line2", weight: 0.5 },
  { name: "translatedAddress.line3", weight: 0.5 },
  { name: "translatedAddress.line4", weight: 0.5 },
];

/**
 * Enter in the field would otherwise submit the form and reload the page.
 */
const preventSubmit = (event: FormEvent) => event.preventDefault();

/** Finds cinemas by their name or address, as it is read in the page's language. */
export const SiteSearchForm = (props: SiteSearchFormProps) => {
  const { sites, searchInputPlaceholder, onSearchResultsChanged, onSearchTermChanged } = props;
  const i18n = useI18n();
  // Kept until the sites or the language texts change, so that another render neither translates
  // everything again nor hands `SearchInput` a new array.
  const values = useMemo(
    () =>
      sites.map((site) => ({
        id: site.id,
        name: i18n.translatable(site.name),
        translatedAddress: getSiteAddressLines(site, i18n),
      })),
    [sites, i18n],
  );
  // Filtering `sites` restores their order: of A, B and C with the results C, A, the parent gets
  // A, C. No results at all stay undefined, while an empty result becomes an empty array, so the
  // parent can tell "no term" from "no match".
  const reportResults = (results?: readonly { id: string }[]) => {
    const siteIds = results && new Set(results.map(({ id }) => id));
    onSearchResultsChanged(siteIds && sites.filter(({ id }) => siteIds.has(id)));
  };
  return (
    <form className={css.block()} onSubmit={preventSubmit}>
      <SearchInput
        values={values}
        keys={searchKeys}
        placeholder={searchInputPlaceholder}
        onResultsChanged={reportResults}
        onSearchTermChanged={onSearchTermChanged}
      />
    </form>
  );
};
SiteSearchForm.displayName = "SiteSearchForm";
