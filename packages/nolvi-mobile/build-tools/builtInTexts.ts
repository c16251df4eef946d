import { mergeTexts } from "../../demo-chain/src/content/texts/texts.ts";
import type { Texts } from "../../demo-chain/src/content/texts/texts.ts";
import { defaultLanguageText } from "../../nolvi-mobile-core/src/defaults/defaultLanguageText.ts";
import { defaultAccessibilityText } from "../../ulk-ui/src/frame/settings/defaultAccessibilityText.ts";

/** Only the component library has them all, and a chain replaces them here. */
const screenReaderTexts = {
  browsing: {
    general: { omnichannel: { context: { accessibility: defaultAccessibilityText } } },
  },
};

/** What the app says in English by itself, in the form of a chain's content: the demo chain translates it. */
export const builtInTexts = mergeTexts(screenReaderTexts, defaultLanguageText as unknown as Texts);
