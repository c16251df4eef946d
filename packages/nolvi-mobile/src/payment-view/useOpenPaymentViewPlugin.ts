import { PaymentView, PaymentViewType } from "nolvi-mobile-core/device";
import type { PaymentViewTranslations } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import {
  useMemberCardWalletLanguageText,
  useSharedLanguageText,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import { ContentSection, ContentType, MissingContentError } from "nolvi-mobile-core/content";
import { getPaymentViewTheme } from "./getPaymentViewTheme.ts";

type Warning = Omit<PaymentViewTranslations, "connectorName">;

const reader = { contentName: "useOpenPaymentViewPlugin" };

/** What the view asks before the guest leaves a payment. */
const usePaymentWarning = (): Warning => {
  const texts = useTransactionLanguageText(reader).payment.pages.payment;
  return {
    okLabel: texts.leavingPaymentConfirmationButton,
    cancelLabel: texts.leavingPaymentCancellationButton,
    closeWarningTitle: texts.leavingPaymentWarningHeading,
    closeWarningMessage: texts.leavingPaymentWarningMessage,
  };
};

/** The same for a new card. Its texts come from the chain alone. */
const useCardWarning = () => {
  const { button } = useSharedLanguageText(reader).components;
  const { cancelAddingCardWarningHeading, cancelAddingCardWarningDescription } =
    useMemberCardWalletLanguageText()?.pages?.memberCardWallet ?? {};
  return (): Warning => {
    if (!cancelAddingCardWarningHeading || !cancelAddingCardWarningDescription)
      throw new MissingContentError(
        reader.contentName,
        ContentSection.MemberCardWallet,
        ContentType.LanguageText,
      );
    return {
      okLabel: button.leaveLabel,
      cancelLabel: button.cancelLabel,
      closeWarningTitle: cancelAddingCardWarningHeading,
      closeWarningMessage: cancelAddingCardWarningDescription,
    };
  };
};

/** Opens a page for payments or cards over the app. Its events say how it has ended. */
export const useOpenPaymentViewPlugin = () => {
  const paymentWarning = usePaymentWarning();
  const getCardWarning = useCardWarning();
  return async (
    type: PaymentViewType,
    url: string,
    connectorName: string,
    memberAuthToken: string,
  ) => {
    try {
      const warning =
        type === PaymentViewType.AddMemberPaymentCard ? getCardWarning() : paymentWarning;
      const translations = { ...warning, connectorName };
      const theme = getPaymentViewTheme();
      await PaymentView.open({ url, type, translations, memberAuthToken, theme });
    } catch (error) {
      mobileCoreLogger.error("Failed to open payment view", error);
      throw error;
    }
  };
};
