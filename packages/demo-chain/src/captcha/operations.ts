import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { Answer, operations } from "../chain/operations.ts";
import { check, numberText, oneOf, optional, record } from "../chain/shapes.ts";
import { installWidgets } from "./widgets.ts";
import type { CaptchaSettings } from "./widgets.ts";

const settingsOf = perChain((): CaptchaSettings => ({ behaviour: "answers", delay: 0 }));

const settingsShape = record<{ behaviour: CaptchaSettings["behaviour"]; delay?: number }>({
  behaviour: oneOf("answers", "asks", "silent", "expires", "fails"),
  delay: optional(numberText),
});

/** The page names the function that it wants called when the script is ready. */
const script =
  (globalName: string) =>
  ({ chain, query }: { chain: Chain; query: URLSearchParams }) => {
    const values = [settingsOf(chain), globalName, query.get("onload") ?? ""];
    const code = `(${installWidgets.toString()})(...${JSON.stringify(values)});`;
    return new Answer(code, { "Content-Type": "text/javascript; charset=utf-8" });
  };

/** The paths end as those of the real services do. */
export const captchaOperations = operations({
  "GET /captcha/turnstile/v0/api.js": script("turnstile"),
  "GET /captcha/recaptcha/api.js": script("grecaptcha"),

  /** For the pages that load a script from now on. */
  "GET /demo/captcha": ({ chain, query }) => {
    const { behaviour, delay = 0 } = check(Object.fromEntries(query), settingsShape);
    return Object.assign(settingsOf(chain), { behaviour, delay });
  },
});
