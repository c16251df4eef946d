/*
 * Counts taps in a ref and, when enough have come, goes to the secret route or first asks for a
 * code. The count has no time limit, so slow taps add up too. It returns to zero before the prompt
 * opens, so after a cancelled prompt the full number of taps is needed again.
 */
import { useRef } from "react";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { GeneralRoutePath } from "../navigation/routePaths.ts";
import { useNavigation } from "../navigation/useNavigation.ts";
import { presentAlert, setAlertMessage } from "./presentAlert.ts";

/** Opens the developer menu, after its access code if the build has one. */
const useOpenSecretMenu = () => {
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
                // A wrong code makes the handler return false, which keeps the Ionic alert open to
                // show the new message.
                if (secretCode === secretMenuCode) open();
                else setAlertMessage("This code is wrong. Try again.");
                return secretCode === secretMenuCode;
              },
            },
          ],
        })
      : open();
};

const tapsBefore = 10;

/** Counts the taps on a title: the eleventh opens the developer menu. */
export const useSecretMenuTapCounter = () => {
  const count = useRef(0);
  const open = useOpenSecretMenu();
  return () => {
    // Ten taps raise the count from 0 to 10; the next one finds 10 and goes on.
    if (count.current < tapsBefore) {
      count.current += 1;
      return;
    }
    count.current = 0;
    void open();
  };
};
