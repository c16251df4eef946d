export type { Configuration } from "./Configuration.ts";
export { configurationSchema } from "./configurationSchema.ts";
export { configurationSettings } from "./configurationSettings.ts";
export { dropInvalidSettings } from "./dropInvalidSettings.ts";
export * from "./vocabulary.ts";
