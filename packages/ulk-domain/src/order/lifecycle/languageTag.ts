import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { stores } from "../../stores/stores.ts";

export const getSessionLanguageTag = () => stores.session.data.languageTag;

/** The language that the guest chose for this session, else the chain's own. */
export const getLanguageTag = () =>
  // An empty one is no choice.
  getSessionLanguageTag() ||
  configurationSettings.data.languages.find(({ isDefault }) => isDefault)?.languageTag;
