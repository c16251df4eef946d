/*
 * Keeps a draft of the selected values in component state while the guest chooses. Opening copies
 * the stored selection into the draft, changes and clearing alter the draft alone, and applying
 * writes it to the store and closes the modal. The accordion and the footer both draw from the
 * filter with the draft laid over it.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import {
  countSelectedFilterOptions,
  getSelectedFilterValues,
  replaceFilterValues,
  withSelectedValues,
} from "ulk-domain/filters";
import type { FilterKey, FilterValues } from "ulk-domain/filters";
import { Button } from "../../../basics/button/Button.tsx";
import { Modal } from "../../../basics/modal/Modal.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { CompositeFilterAccordion } from "./CompositeFilterAccordion.tsx";
import { useCompositeFilter } from "./CompositeFilterContext.ts";
import { CompositeFilterModalFooter } from "./CompositeFilterModalFooter.tsx";
import { toggleFilterValue } from "./toggleFilterValue.ts";

const css = cssBlock("wx-composite-filter-modal");

/** A button that opens the filter. What is chosen there counts once it is applied. */
export const CompositeFilterModal = observer(() => {
  const { filter, sectionsToDisplay, config, displayText, assets } = useCompositeFilter();
  const [isOpen, setIsOpen] = useState(false);
  const [values, setValues] = useState<FilterValues<FilterKey>>({});

  const { id, type } = filter;
  const keys = sectionsToDisplay.map(({ key }) => key);
  // Counts the stored selection and not the draft, so the number beside the button stays the same
  // until the choice is applied.
  const selectedCount = countSelectedFilterOptions({ id, type, keys });
  const changedFilter = withSelectedValues(filter, values);
  const open = () => {
    // Needed at each opening, because closing leaves the draft as it is: without the copy, a
    // choice that was cancelled would be there again the next time.
    setValues(getSelectedFilterValues(filter));
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);

  return (
    <div className={css.block()}>
      <Button
        className={css.element("button")}
        label={displayText.modalTriggerButtonLabel}
        iconName={assets.filterModalButtonIconName}
        onClick={open}
      />
      {selectedCount > 0 && (
        <span className={css.element("filter-count-indicator")}>{selectedCount}</span>
      )}
      <Modal
        show={isOpen}
        onClose={close}
        anchoredToTop={config.isFilterModalAnchoredToTop}
        heading={displayText.filterTitleLabel}
        footer={
          <CompositeFilterModalFooter
            filter={changedFilter}
            hasFiltersApplied={keys.some((key) => values[key]?.length)}
            onClear={() =>
              setValues({ ...values, ...Object.fromEntries(keys.map((key) => [key, []])) })
            }
            onCancel={close}
            onApply={() => {
              // The draft also holds the values of hidden sections, copied on opening. The keys
              // limit the replacement to the displayed sections, so a hidden event keeps its
              // stored value.
              replaceFilterValues({ id, type, keys, values });
              close();
            }}
          />
        }
      >
        <CompositeFilterAccordion
          filter={changedFilter}
          headingLevel="h3"
          expandSectionsByDefault
          onChange={(change) => setValues(toggleFilterValue(values, change))}
        />
      </Modal>
    </div>
  );
});
CompositeFilterModal.displayName = "CompositeFilterModal";
