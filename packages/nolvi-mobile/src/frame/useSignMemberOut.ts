import {
  useAppDisplayText,
  useLoyaltyGeneralPagesLanguageText,
  useSharedLanguageText,
} from "nolvi-mobile-core/settings";
import { trySignMemberOut } from "ulk-domain/member/session";
import { showErrorNotification } from "ulk-domain/notifications";
import { useI18n, useRunning } from "ulk-ui/frame";
import { useNavigateAfterSignOut } from "../navigation/destinations.ts";
import { presentQuestion } from "./presentQuestion.ts";

/** The texts on a member's account. */
export const useMemberAccountTexts = () => useLoyaltyGeneralPagesLanguageText().memberAccount;

/**
 * Signs the member out if they mean it, which also abandons their order. Runs until they have declined, are out, or
 * have been told that it failed: a second tap would lead them on twice.
 */
export const useSignMemberOut = () => {
  const texts = useMemberAccountTexts();
  const { button } = useSharedLanguageText().components;
  const { error } = useAppDisplayText().common;
  const navigate = useNavigateAfterSignOut();
  const i18n = useI18n();

  const ask = () =>
    presentQuestion({
      header: texts.signOutButtonLabel,
      message: texts.signOutGuardMessage && i18n.template(texts.signOutGuardMessage),
      acceptLabel: button.acceptLabel,
      cancelLabel: button.cancelLabel,
    });
  return useRunning(async () => {
    if (!(await ask())) return;
    if (await trySignMemberOut()) navigate();
    else showErrorNotification({ id: "sign-out-failed", messages: [error.message] });
  });
};
