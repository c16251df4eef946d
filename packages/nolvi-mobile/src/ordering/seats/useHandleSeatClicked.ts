/*
 * Supplies the check that runs when a seat is clicked, which answers true at once or hands back
 * what presentQuestion returns for the guest's choice.
 */
import {
  useAppDisplayText,
  useSeatMapLanguageText,
  useSharedLanguageText,
} from "nolvi-mobile-core/settings";
import { SeatType } from "ulk-domain/sales-api/contract";
import { isSeatSelectable } from "ulk-domain/seats";
import type { SeatState } from "ulk-domain/seats";
import { useI18n } from "ulk-ui/frame";
import { presentQuestion } from "../../frame/presentQuestion.ts";

/** Before a wheelchair space is chosen, the guest has to confirm that it has no seat. */
export const useHandleSeatClicked = () => {
  const { common } = useAppDisplayText();
  const { wheelchairSeatPromptMessage } = useSeatMapLanguageText().seatMap.components.seatPicker;
  const { button } = useSharedLanguageText().components;
  const i18n = useI18n();
  return (seatState: SeatState) => {
    const { seat, isSelected } = seatState;
    // Giving up a selected wheelchair space needs no question. A seat that can't be selected also
    // gives true, so true means only that there is nothing to ask, not that the seat can be taken.
    if (!isSeatSelectable(seatState) || isSelected || seat.type !== SeatType.Wheelchair)
      return true;
    return presentQuestion({
      header: common.warning,
      message: i18n.template(wheelchairSeatPromptMessage),
      acceptLabel: button.acceptLabel,
      cancelLabel: button.cancelLabel,
    });
  };
};
