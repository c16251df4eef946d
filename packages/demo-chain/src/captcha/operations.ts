import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { notFound, operations } from "../chain/operations.ts";
import { callInPage, sendScript } from "../chain/pageScript.ts";
import { checkQuery, numberText, oneOf, optional, record, text } from "../chain/shapes.ts";
import { installWidgets } from "./widgets.ts";
import type { CaptchaService, CaptchaSettings } from "./widgets.ts";

const settingsOf = perChain((): CaptchaSettings => ({ behaviour: "answers", delay: 0 }));

const settingsFields = {
  behaviour: optional(oneOf("answers", "asks", "silent", "expires", "fails", "missing")),
  delay: optional(numberText),
};

const settingsShape = record<Partial<CaptchaSettings>>(settingsFields);

/** The query of a script's address; behaviour and delay are for trying things out. */
const scriptShape = record<
  Partial<CaptchaSettings> & { onload: string; render: "explicit"; hl?: string }
>({ ...settingsFields, onload: text, render: oneOf("explicit"), hl: optional(text) });

const script =
  (globalName: CaptchaService["globalName"]) =>
  ({ chain, query }: { chain: Chain; query: URLSearchParams }) => {
    const requested = checkQuery(query, scriptShape);
    const { behaviour, delay } = settingsOf(chain);
    // The query wins over the chain's settings for this one script and is not stored. With ??, a
    // requested delay of 0 still replaces a kept 500.
    const settings = {
      behaviour: requested.behaviour ?? behaviour,
      delay: requested.delay ?? delay,
    };
    if (settings.behaviour === "missing") throw notFound("script");
    const service: CaptchaService = {
      globalName,
      onLoad: requested.onload,
      language: requested.hl,
    };
    // JSON drops an undefined language, so the widgets then use the language of their own options.
    return sendScript(callInPage(installWidgets, settings, service));
  };

export const captchaOperations = operations({
  "GET /captcha/turnstile.js": script("turnstile"),
  "GET /captcha/recaptcha.js": script("grecaptcha"),

  /** Changes only pages that load a script after this. */
  "GET /demo/captcha": ({ chain, query }) => {
    // A field left out returns to its default, not to its last value: delay=500 alone also sets
    // "answers".
    const { behaviour = "answers", delay = 0 } = checkQuery(query, settingsShape);
    // Changes the kept record in place, since settingsOf hands out the same object for the chain
    // each time.
    return Object.assign(settingsOf(chain), { behaviour, delay });
  },
});
