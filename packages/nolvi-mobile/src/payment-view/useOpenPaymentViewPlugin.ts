import { PaymentView, PaymentViewType } from "nolvi-mobile-core/device";
import type { PaymentViewTranslations } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import {
  useMemberCardWalletLanguageText,
  useSharedLanguageText,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import { getPaymentViewTheme } from "./getPaymentViewTheme.ts";

type Warning = Omit<PaymentViewTranslations, "connectorName">;

/** What the view asks before the guest leaves a payment. */
const usePaymentWarning = (): Warning => {
  const texts = useTransactionLanguageText().payment.pages.payment;
  return {
    okLabel: texts.leavingPaymentConfirmationButton,
    cancelLabel: texts.leavingPaymentCancellationButton,
    closeWarningTitle: texts.leavingPaymentWarningHeading,
    closeWarningMessage: texts.leavingPaymentWarningMessage,
  };
};

/** What the view asks before the guest leaves the form for a new card. */
const useCardWarning = (): Warning => {
  const { button } = useSharedLanguageText().components;
  const texts = useMemberCardWalletLanguageText().pages.memberCardWallet;
  return {
    okLabel: button.leaveLabel,
    cancelLabel: button.cancelLabel,
    closeWarningTitle: texts.cancelAddingCardWarningHeading,
    closeWarningMessage: texts.cancelAddingCardWarningDescription,
  };
};

/** Opens a page for payments or cards over the app. Its events say how it has ended. */
export const useOpenPaymentViewPlugin = () => {
  const paymentWarning = usePaymentWarning();
  const cardWarning = useCardWarning();
  return async (
    type: PaymentViewType,
    url: string,
    connectorName: string,
    memberAuthToken: string,
  ) => {
    try {
      const warning = type === PaymentViewType.AddMemberPaymentCard ? cardWarning : paymentWarning;
      const translations = { ...warning, connectorName };
      const theme = getPaymentViewTheme();
      await PaymentView.open({ url, type, translations, memberAuthToken, theme });
    } catch (error) {
      mobileCoreLogger.error("Failed to open payment view", error);
      throw error;
    }
  };
};
