/*
 * Draws the foot of the modal with a status message and its buttons. If the draft has a choice,
 * the message gives the number of results; otherwise it asks for a choice, and the clear button is
 * left out. Clicks are passed up to the modal, which owns the draft.
 */
import { observer } from "mobx-react-lite";
import { countFilterResults } from "ulk-domain/filters";
import type { Filter } from "ulk-domain/filters";
import { Button } from "../../../basics/button/Button.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { ButtonColor, Size } from "../../../frame/vocabulary.ts";
import { useCompositeFilter } from "./CompositeFilterContext.ts";

interface CompositeFilterModalFooterProps {
  /**
   * The stored filter with the draft laid over it, so the count is the one that applying would
   * lead to.
   */
  filter: Filter;
  /**
   * Whether a displayed section has a value in the draft, applied or not. A value in a hidden
   * section alone leaves it false.
   */
  hasFiltersApplied: boolean;
  /**
   * Empties the displayed sections in the draft; the store changes when the guest applies that.
   */
  onClear: () => void;
  onCancel: () => void;
  onApply: () => void;
}

const css = cssBlock("wx-composite-filter-modal-footer");

export const CompositeFilterModalFooter = observer((props: CompositeFilterModalFooterProps) => {
  const { filter, hasFiltersApplied, onClear, onCancel, onApply } = props;
  const { displayText } = useCompositeFilter();
  const i18n = useI18n();
  return (
    <div className={css.block()}>
      <p className={css.element("message")} role="status">
        {hasFiltersApplied
          ? i18n.template(displayText.resultCountMessage, { count: countFilterResults(filter) })
          : displayText.selectFiltersMessage}
      </p>
      {hasFiltersApplied && (
        <Button
          className={css.element("clear-button")}
          size={Size.Small}
          label={displayText.modalClearFiltersButtonLabel}
          onClick={onClear}
        />
      )}
      <div className={css.element("main-button-group")}>
        <Button
          className={css.element("cancel-button")}
          label={displayText.modalCancelButtonLabel}
          onClick={onCancel}
        />
        <Button
          className={css.element("apply-button")}
          color={ButtonColor.Primary}
          label={displayText.modalApplyButtonLabel}
          onClick={onApply}
        />
      </div>
    </div>
  );
});
CompositeFilterModalFooter.displayName = "CompositeFilterModalFooter";
