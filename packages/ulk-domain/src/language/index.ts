export { getLanguageTag, getSessionLanguageTag, setLanguageTag } from "./languageTag.ts";
