/*
 * Runs the step from chosen tickets to a saved order when the guest proceeds. Old save errors go
 * first, then the selection is validated, saved and tracked, in that order. The handler resolves
 * to true only after a completed save; failures become a notification and false, so callers need
 * no catch.
 */
import { trackAddTicketsToCart } from "ulk-domain/analytics";
import { showWarningNotification } from "ulk-domain/notifications";
import { hasUnsavedTicketChanges, saveOrderTickets } from "ulk-domain/order/seats-and-tickets";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useSaveShowtime } from "../save-showtime/useSaveShowtime.ts";
import type { TicketPickerProps } from "./TicketPicker.defaults.ts";
import {
  dismissTicketPickerSaveErrors,
  invalidSelectionId,
  showTicketPickerSaveError,
} from "./ticketSaveNotices.ts";

interface TicketProceed extends Pick<TicketPickerProps, "config" | "displayText"> {
  hasOptions: boolean;
  validate: () => { isValid: boolean };
}

/** Saves the chosen tickets, and tells the guest if that isn't possible. */
export const useTicketProceed = (picker: TicketProceed) => {
  const { config, displayText, hasOptions, validate } = picker;
  const i18n = useI18n();
  const { saveShowtime, captcha } = useSaveShowtime(config.captcha);

  const save = async () => {
    if (!validate().isValid) {
      // With options on offer, this hook adds no notice and just stops.
      if (!hasOptions)
        showWarningNotification({
          id: invalidSelectionId,
          messages: [displayText.errorNoTicketsSelectedMessage],
        });
      return false;
    }
    // Passed as functions, so saveShowtime decides when to call them.
    const changes = { hasUnsaved: hasUnsavedTicketChanges, save: saveOrderTickets };
    if (!(await saveShowtime(changes))) return false;
    // Comes after the save, so a refused or failed one is not counted.
    trackAddTicketsToCart();
    return true;
  };

  const handleProceed = async () => {
    dismissTicketPickerSaveErrors();
    try {
      // The await matters: without it a rejected save would bypass the catch below.
      return await save();
    } catch (error) {
      showTicketPickerSaveError(displayText, error, i18n);
      return false;
    }
  };
  return { handleProceed, captcha };
};
