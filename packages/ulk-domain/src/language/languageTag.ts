import { runInAction } from "mobx";
import { configurationSettings } from "../configuration/configurationSettings.ts";
import { logger } from "../logger/logger.ts";
import { updateMemberPersonalDetails } from "../member/account/updateMemberPersonalDetails.ts";
import { isMemberSignedIn } from "../member/session/isMemberSignedIn.ts";
import { stores } from "../stores/stores.ts";

export const getSessionLanguageTag = () => stores.session.data.languageTag;

/** The language that the guest chose for this session, else the chain's own. */
export const getLanguageTag = () =>
  // An empty text means no choice.
  getSessionLanguageTag() ||
  configurationSettings.data.languages.find(({ isDefault }) => isDefault)?.languageTag;

/** Changes the language for this session, and on request for what the chain sends to the member. */
export const setLanguageTag = (languageTag: string, saveForMember = false) => {
  runInAction(() => {
    stores.session.data.languageTag = languageTag;
  });
  if (!saveForMember || !isMemberSignedIn()) return;
  // The app keeps the new language even if this fails.
  updateMemberPersonalDetails({ preferences: { languageTag } }).catch((error: unknown) =>
    logger.warn("Failed to save the language for the member.", error),
  );
};
