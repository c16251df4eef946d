/*
 * Shows a button that opens the options as radio buttons in a modal. Whether the modal is open is
 * the only state kept here; the selection stays in the filter and comes back through `options`.
 * Choosing an option applies it at once and closes the modal, so the footer button only closes and
 * has nothing to undo.
 */
import { useState } from "react";
import { Button } from "../../../basics/button/Button.tsx";
import { Icon } from "../../../basics/icon/Icon.tsx";
import { Modal } from "../../../basics/modal/Modal.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { allFilterOptionValue } from "../filterOptions.ts";
import { FilterOptionList } from "../option-list/FilterOptionList.tsx";
import type { SingleFilterOptionsProps } from "./SingleFilter.defaults.ts";
import "./SingleFilterModal.css";

const css = cssBlock("wx-single-filter-modal");

export const SingleFilterModal = (props: SingleFilterOptionsProps) => {
  const { config, displayText, assets, cdnOptions, options, onChoose } = props;
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Decides on the tick in the button. The option for all may be selected too, but it restricts
  // nothing and so doesn't count.
  const isFiltered = options.some(
    ({ value, selected }) => selected && value !== allFilterOptionValue,
  );
  return (
    <div className={css.block()}>
      <Button
        className={css.element("modal-button")}
        label={displayText.modalLabel}
        iconName={assets.filterModalButtonIconName}
        onClick={() => setIsOpen(true)}
      >
        {isFiltered && (
          <span className={css.element("tick-container")}>
            <Icon name="check" className={css.element("tick")} />
          </span>
        )}
      </Button>
      <Modal
        show={isOpen}
        onClose={close}
        heading={displayText.modalLabel}
        footer={
          <Button
            className={css.element("cancel-button")}
            label={displayText.cancelButtonLabel}
            onClick={close}
          />
        }
      >
        <FilterOptionList
          filterKey={config.filter}
          label={displayText.modalLabel}
          options={options}
          isMultiselect={false}
          attributeIconCdnOptions={cdnOptions.attributeIcon}
          allOptionLabel={displayText.allOptionLabel}
          onChange={({ value }) => {
            // Passes on the value alone: with `isMultiselect` false the list shows radio buttons,
            // where a change means that an option was chosen.
            onChoose(value);
            close();
          }}
        />
      </Modal>
    </div>
  );
};
SingleFilterModal.displayName = "SingleFilterModal";
