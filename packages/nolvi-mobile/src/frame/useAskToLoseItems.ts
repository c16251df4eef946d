import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import { presentAlert } from "./presentAlert.ts";

/** Whether the guest lets go of the food in their cart, for another cinema or another order. */
export const useAskToLoseItems = () => {
  const texts = useFoodAndBeverageLanguageText().components.confirmationModal;
  return async (forWhat: "site" | "order") => {
    const answer = await presentAlert({
      header: texts.heading,
      message:
        forWhat === "site"
          ? texts.loseItemsInCartWarningMessage
          : texts.loseItemsInCartForOtherOrderMessage,
      buttons: [
        { text: texts.acceptButtonLabel, role: "accept" },
        { text: texts.cancelButtonLabel, role: "cancel" },
      ],
    });
    return answer === "accept";
  };
};
