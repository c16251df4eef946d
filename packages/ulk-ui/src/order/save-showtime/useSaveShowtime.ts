import { canOrderShowtime } from "ulk-domain/order/context";
import { createStandardOrder, getOrderBookingMode, hasOrder } from "ulk-domain/order/lifecycle";
import { useFormCaptcha } from "../../forms/captcha/useFormCaptcha.ts";
import type { CaptchaConfig } from "../../frame/settings/captchaConfig.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { useShowtimeStandardOrderContext } from "../context/StandardOrderContextValue.ts";

interface Changes {
  hasUnsaved: (showtimeId: string) => boolean;
  save: (showtimeId: string, captchaResponse?: string) => Promise<void>;
}

/** Saves a step of a booking, and creates its order first. Some chains protect that by a captcha. */
export const useSaveShowtime = (captchaConfig: Partial<CaptchaConfig> | undefined) => {
  const { showtime, showtimeId } = useShowtimeStandardOrderContext();
  const captcha = useFormCaptcha();
  const hasCaptcha = Boolean(useConfig().security.captcha && captchaConfig);

  /** Returns false if the guest has to answer the captcha first, or can't book the showtime any more. */
  const saveShowtime = async ({ hasUnsaved, save }: Changes) => {
    if (!showtime) throw new Error("Cannot handle proceed without showtime");
    const needsCaptcha = hasCaptcha && (!hasOrder() || hasUnsaved(showtimeId));
    const captchaResponse = needsCaptcha ? await captcha.getResponse(true) : undefined;
    if (needsCaptcha && !captchaResponse) return false;
    try {
      if (!hasOrder()) await createStandardOrder({ siteId: showtime.siteId });
      await save(showtimeId, captchaResponse);
    } catch (error) {
      if (canOrderShowtime(showtimeId, getOrderBookingMode())) throw error;
      // The context says that the showtime can't be booked any more.
      return false;
    } finally {
      // The server accepts each response only once.
      if (captchaResponse) captcha.ref.current?.reset();
    }
    return true;
  };
  return { saveShowtime, captcha: hasCaptcha ? captcha : undefined };
};
