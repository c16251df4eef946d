export { defaultCmsConfiguration } from "./defaultCmsConfiguration.ts";
export { defaultLanguageText } from "./defaultLanguageText.ts";
export {
  withDefaultTenantDisplayText,
  type TenantDisplayText,
} from "./withDefaultTenantDisplayText.ts";
