import { trackAddTicketsToCart } from "ulk-domain/analytics";
import { showWarningNotification } from "ulk-domain/notifications";
import { createStandardOrder, hasOrder } from "ulk-domain/order/lifecycle";
import { hasUnsavedTicketChanges, saveOrderTickets } from "ulk-domain/order/seats-and-tickets";
import { useFormCaptcha } from "../../forms/captcha/useFormCaptcha.ts";
import { useConfig, useI18n } from "../../frame/useUlkContext.ts";
import { useShowtimeStandardOrderContext } from "../context/StandardOrderContextValue.ts";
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
  const { showtime, showtimeId } = useShowtimeStandardOrderContext();
  const i18n = useI18n();
  const captcha = useFormCaptcha();
  const hasCaptcha = Boolean(useConfig().security.captcha && config.captcha);

  const save = async () => {
    if (!showtime) throw new Error("Cannot handle proceed without showtime");
    if (!validate().isValid) {
      if (!hasOptions)
        showWarningNotification({
          id: invalidSelectionId,
          messages: [displayText.errorNoTicketsSelectedMessage],
        });
      return false;
    }
    const needsCaptcha = hasCaptcha && (!hasOrder() || hasUnsavedTicketChanges(showtimeId));
    const captchaResponse = needsCaptcha ? await captcha.getResponse(true) : undefined;
    if (needsCaptcha && !captchaResponse) return false;
    try {
      if (!hasOrder()) await createStandardOrder({ siteId: showtime.siteId });
      await saveOrderTickets(showtimeId, captchaResponse);
    } finally {
      // The server accepts each response only once.
      if (captchaResponse) captcha.ref.current?.reset();
    }
    trackAddTicketsToCart();
    return true;
  };

  const handleProceed = async () => {
    dismissTicketPickerSaveErrors();
    try {
      return await save();
    } catch (error) {
      showTicketPickerSaveError(displayText, error, i18n);
      return false;
    }
  };
  return { handleProceed, captcha: hasCaptcha ? captcha : undefined };
};
