import { openAppStore } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import {
  useAppDisplayText,
  useSharedConfiguration,
  useSharedLanguageText,
} from "nolvi-mobile-core/settings";
import { useI18n } from "ulk-ui/frame";
import { presentAlert } from "../../frame/presentAlert.ts";
import { useAppConfigContext } from "../../context/AppConfigContext.ts";
import { isAppVersionBelowMinimum } from "./isAppVersionBelowMinimum.ts";

/** Blocks an app version that the chain no longer supports until it is updated. */
export const usePromptForAppUpgrade = () => {
  const { appInfo } = useAppConfigContext();
  const { minimumAppVersion } = useSharedConfiguration().initial.services;
  const { button, general } = useSharedLanguageText().components;
  const { common } = useAppDisplayText();
  const message = general.appVersionWarningMessage;
  const i18n = useI18n();
  return async () => {
    // A chain need not name any, and in some of its languages it may not.
    if (!minimumAppVersion || !isAppVersionBelowMinimum(appInfo.version, minimumAppVersion)) return;
    void presentAlert({
      header: common.warning,
      message: message && i18n.template(message),
      backdropDismiss: false,
      buttons: [
        {
          text: button.acceptLabel,
          handler: () => {
            openAppStore().catch((error: unknown) =>
              mobileCoreLogger.error("The app store can't be opened.", error),
            );
            return false;
          },
        },
      ],
    });
  };
};
