import type { IncomingHttpHeaders } from "node:http";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { Refusal } from "../chain/operations.ts";

const spentOf = perChain(() => new Set<string>());

/** A captcha response is valid once; a second request with the same one is refused. */
export const spendCaptcha = (chain: Chain, { captcharesponse }: IncomingHttpHeaders) => {
  if (typeof captcharesponse !== "string") return;
  if (spentOf(chain).has(captcharesponse))
    throw new Refusal(400, { message: "This captcha response was used before." });
  spentOf(chain).add(captcharesponse);
};
