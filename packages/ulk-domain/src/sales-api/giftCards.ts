/*
 * Looks up a gift card with a POST request, and has `GetGiftCardError` turn a failure into the
 * error that callers get.
 */
import { GetGiftCardError } from "./contract/errors/orders.ts";
import type { Transport } from "./createTransport.ts";
import { failAs } from "./failures.ts";
import { path } from "./path.ts";
import { withCaptcha } from "./withCaptcha.ts";

export const giftCards = ({ post }: Transport) => ({
  getDetails: (body: object, captchaResponse?: string) =>
    post(path`gift-cards/details`, body, withCaptcha(captchaResponse)).catch(
      failAs(GetGiftCardError),
    ),
});
