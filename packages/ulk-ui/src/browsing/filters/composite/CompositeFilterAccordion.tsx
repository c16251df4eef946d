/*
 * Draws an accordion section for each displayed filter section that has options. Sections, texts
 * and image sizes come from the context, but the filter and the change handler come from the
 * parent. That lets the inline variant work on the stored filter and the modal on a draft, with
 * the same code.
 */
import { getFilterSection } from "ulk-domain/filters";
import type { Filter } from "ulk-domain/filters";
import { Accordion } from "../../../basics/accordion/Accordion.tsx";
import { AccordionSection } from "../../../basics/accordion/AccordionSection.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useConfig } from "../../../frame/useUlkContext.ts";
import type { HeadingLevel } from "../../../frame/vocabulary.ts";
import type { FilterOptionChange } from "../chooseFilterOption.ts";
import { getFilterSectionOptions } from "../filterOptions.ts";
import { FilterOptionList } from "../option-list/FilterOptionList.tsx";
import { useCompositeFilter } from "./CompositeFilterContext.ts";

interface CompositeFilterAccordionProps {
  /** The stored filter, or one with choices that aren't applied yet. */
  filter: Filter;
  headingLevel: HeadingLevel;
  /**
   * The modal sets this, while the inline variant leaves it out.
   */
  expandSectionsByDefault?: boolean;
  onChange: (change: FilterOptionChange) => void;
}

const css = cssBlock("wx-composite-filter-accordion");

export const CompositeFilterAccordion = (props: CompositeFilterAccordionProps) => {
  const { filter, headingLevel, expandSectionsByDefault, onChange } = props;
  const { sectionsToDisplay, displayText, cdnOptions } = useCompositeFilter();
  const settings = useConfig().filter;
  return (
    <Accordion headingLevel={headingLevel} className={css.block()}>
      {sectionsToDisplay.map(({ key, isMultiselect }) => {
        const section = getFilterSection(filter, key);
        // A radio button can't be unticked, so a single-choice section gets the option for all as
        // its way back to no selection. Checkboxes don't need it, hence the negation.
        const options = section
          ? getFilterSectionOptions(section, key, settings, !isMultiselect)
          : [];
        const title = displayText[`${key}FilterLabel`];
        // A section without options is left out, title included. A single-choice section that
        // exists in the filter has at least the option for all, so it stays even if the settings
        // leave nothing else to offer.
        return options.length === 0 ? null : (
          <AccordionSection
            key={key}
            id={key}
            title={title}
            className={css.element("section")}
            expandedByDefault={expandSectionsByDefault}
          >
            <FilterOptionList
              filterKey={key}
              label={title}
              options={options}
              isMultiselect={isMultiselect}
              onChange={onChange}
              attributeIconCdnOptions={cdnOptions.attributeIcon}
              allOptionLabel={displayText.allFilterOptionLabel}
            />
          </AccordionSection>
        );
      })}
    </Accordion>
  );
};
CompositeFilterAccordion.displayName = "CompositeFilterAccordion";
