export { defaultLanguageText } from "./defaultLanguageText.ts";
