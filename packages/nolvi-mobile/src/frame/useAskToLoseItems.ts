import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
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
