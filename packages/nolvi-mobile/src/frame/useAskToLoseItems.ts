import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import { useNavigation } from "../navigation/useNavigation.ts";
import { presentQuestion } from "./presentQuestion.ts";

/** Whether the guest lets go of the food in their cart, for another cinema or another order. */
export const useAskToLoseItems = () => {
  const texts = useFoodAndBeverageLanguageText().components.confirmationModal;
  return (forWhat: "site" | "order") =>
    presentQuestion({
      header: texts.heading,
      message:
        forWhat === "site"
          ? texts.loseItemsInCartWarningMessage
          : texts.loseItemsInCartForOtherOrderMessage,
      acceptLabel: texts.acceptButtonLabel,
      cancelLabel: texts.cancelButtonLabel,
    });
};

/**
 * Asks the guest in a menu that has opened without a question, by its tab or the browser's buttons. If they keep
 * their food, they go back.
 */
export const useAskOnEntry = () => {
  const askToLoseItems = useAskToLoseItems();
  const { goBack } = useNavigation();
  return async () => {
    const canStay = await askToLoseItems("order");
    if (!canStay) goBack();
    return canStay;
  };
};
