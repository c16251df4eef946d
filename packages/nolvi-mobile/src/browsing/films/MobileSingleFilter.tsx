/*
 * Draws the film category filter as tabs, without one for all films. It holds no choice itself:
 * the filterId it gets connects it with the list that carries the same one.
 */
import { useBrowsingLanguageText } from "nolvi-mobile-core/settings";
import { FilmFilterKey, FilterType } from "ulk-domain/filters";
import { SingleFilterDisplayMode, WexelSingleFilterComponent } from "ulk-ui/browsing/filters";
import "./MobileSingleFilter.css";

/**
 * Stands outside the component, so that each render passes the same object.
 */
const config = {
  filterType: FilterType.Film,
  filter: FilmFilterKey.Category,
  displayMode: SingleFilterDisplayMode.PrimaryTab,
  showAllOption: false,
};

/** Tabs for films that are now showing, coming soon, and so on. */
export const MobileSingleFilter = ({ filterId }: { filterId: string }) => {
  const { heading } = useBrowsingLanguageText().films.components.filmFilterModal;
  return (
    <div className="nm-single-filter">
      <WexelSingleFilterComponent
        filterId={filterId}
        config={config}
        displayText={{ modalLabel: heading }}
      />
    </div>
  );
};
MobileSingleFilter.displayName = "MobileSingleFilter";
