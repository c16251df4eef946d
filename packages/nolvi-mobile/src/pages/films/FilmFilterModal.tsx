/*
 * Puts the film filters in a modal. The choices go to the filter with the given id, so a list
 * reacts if it uses that id too.
 */
import { useBrowsingLanguageText } from "nolvi-mobile-core/settings";
import { FilterType } from "ulk-domain/filters";
import { CompositeFilterDisplayMode, WexelCompositeFilterComponent } from "ulk-ui/browsing/filters";
import { cssBlock } from "ulk-ui/frame";
import { MobileModal } from "../../controls/MobileModal.tsx";
import { ModalFooterButton } from "../../controls/ModalFooterButton.tsx";

interface FilmFilterModalProps {
  show: boolean;
  onClose: () => void;
  /**
   * Has to be the id that the list was given, or the choices do not reach it.
   */
  filterId: string;
}

const css = cssBlock("nm-film-filter-modal");

/**
 * The indexes are the positions of the filters. The disabled category keeps 2, so the enabled ones
 * have 0, 1 and 3.
 */
const config = {
  displayMode: CompositeFilterDisplayMode.Inline,
  filterType: FilterType.Film,
  filters: {
    genre: { enabled: true, index: 0, isMultiselect: true },
    attribute: { enabled: true, index: 1, isMultiselect: true },
    // The tabs of the page
    category: { enabled: false, index: 2, isMultiselect: false },
    event: { enabled: true, index: 3, isMultiselect: true },
  },
};

/** Changes the filter of a film list at once; its button only closes it. */
export const FilmFilterModal = ({ show, onClose, filterId }: FilmFilterModalProps) => {
  // What remains after the heading and the button label goes to the filters, so a text added there
  // reaches them without a change here.
  const { heading, doneButtonLabel, ...displayText } =
    useBrowsingLanguageText().films.components.filmFilterModal;
  return (
    <MobileModal
      show={show}
      onClose={onClose}
      heading={heading}
      className={css.block()}
      footer={<ModalFooterButton label={doneButtonLabel} onClick={onClose} />}
    >
      <WexelCompositeFilterComponent
        filterId={filterId}
        config={config}
        displayText={displayText}
      />
    </MobileModal>
  );
};
FilmFilterModal.displayName = "FilmFilterModal";
