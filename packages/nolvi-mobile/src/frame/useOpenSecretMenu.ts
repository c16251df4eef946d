/*
 * Returns a function that goes to the secret route, at once or after a prompt for a code, as the
 * app's configuration says. The submit handler does the navigating, so the role that the alert
 * resolves with isn't looked at here.
 */
import { presentAlert } from "./presentAlert.ts";
import { GeneralRoutePath } from "../navigation/routePaths.ts";
import { useNavigation } from "../navigation/useNavigation.ts";
import { useAppConfigContext } from "../context/AppConfigContext.ts";

/** Leads to the developer menu, past its access code where the build has one. */
export const useOpenSecretMenu = () => {
  const { navigate } = useNavigation();
  const { appInfo } = useAppConfigContext();
  const { appName, buildNumber, secretMenuCode, isSecretMenuAccessRestricted } = appInfo;
  const open = () => navigate(GeneralRoutePath.Secret);
  return () =>
    isSecretMenuAccessRestricted
      ? presentAlert({
          header: `${appName} ${buildNumber}`,
          backdropDismiss: false,
          inputs: [{ name: "secretCode", placeholder: "Enter code", value: "" }],
          buttons: [
            { text: "Cancel", role: "cancel" },
            {
              text: "Submit",
              handler: ({ secretCode }: { secretCode: string }) => {
                // Returning false keeps an Ionic alert open, so a wrong code leaves the prompt in
                // place; true closes it.
                if (secretCode !== secretMenuCode) return false;
                open();
                return true;
              },
            },
          ],
        })
      : open();
};
