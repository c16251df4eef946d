export type { I18nFormatter } from "./I18nFormatter.ts";
export { getHiddenWords, hideText } from "./hiddenTexts.ts";
export { setStandIn } from "./standIns.ts";
export { joinParts } from "./textParts.ts";
