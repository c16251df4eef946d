export type { I18nFormatter } from "./I18nFormatter.ts";
export { setStandIn } from "./standIns.ts";
