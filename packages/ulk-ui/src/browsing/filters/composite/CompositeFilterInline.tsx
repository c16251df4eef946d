/*
 * Draws the filter as part of the page, with a clear button below the sections while something in
 * them is selected. It keeps no state: a change goes to the store through chooseFilterOption, and
 * as an observer the component draws the new selection from there.
 */
import { observer } from "mobx-react-lite";
import { clearFilterSections, countSelectedFilterOptions } from "ulk-domain/filters";
import { Button } from "../../../basics/button/Button.tsx";
import { Heading } from "../../../basics/heading/Heading.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { Size } from "../../../frame/vocabulary.ts";
import { chooseFilterOption } from "../chooseFilterOption.ts";
import { CompositeFilterAccordion } from "./CompositeFilterAccordion.tsx";
import { useCompositeFilter } from "./CompositeFilterContext.ts";

const css = cssBlock("wx-composite-filter-inline");

/** Applies each change at once. */
export const CompositeFilterInline = observer(() => {
  const { filter, sectionsToDisplay, config, displayText } = useCompositeFilter();
  const { id, type } = filter;
  // Counting and clearing share these keys, so both pass over hidden sections. If event is
  // disabled and holds the only selection, the count is 0 and there is no clear button; if genre
  // has one too, clearing empties genre and leaves event as it was.
  const displayed = { id, type, keys: sectionsToDisplay.map(({ key }) => key) };
  return (
    <div className={css.block()}>
      <header className={css.element("header")}>
        <Heading level={config.filterTitleHeadingLevel} className={css.element("title")}>
          {displayText.filterTitleLabel}
        </Heading>
      </header>
      <CompositeFilterAccordion
        filter={filter}
        headingLevel={config.filterSectionTitleHeadingLevel}
        onChange={(change) => chooseFilterOption(filter, change)}
      />
      {countSelectedFilterOptions(displayed) > 0 && (
        <footer className={css.element("footer")}>
          <Button
            className={css.element("clear-button")}
            size={Size.Small}
            label={displayText.accordionHeaderClearFiltersButtonLabel}
            onClick={() => clearFilterSections(displayed)}
          />
        </footer>
      )}
    </div>
  );
});
CompositeFilterInline.displayName = "CompositeFilterInline";
