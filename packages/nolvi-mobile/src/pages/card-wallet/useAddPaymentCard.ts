import { PaymentViewType } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useMemberCardWalletLanguageText } from "nolvi-mobile-core/settings";
import { getLastingMemberToken } from "ulk-domain/member/session";
import { showErrorNotification, showSuccessNotification } from "ulk-domain/notifications";
import { useRunning } from "ulk-ui/frame";
import { useStandaloneAddPaymentCardUrl } from "../../payment-view/standaloneUrls.ts";
import { useAddMemberPaymentCardCompleteListener } from "../../payment-view/useAddMemberPaymentCardCompleteListener.ts";
import { useOpenPaymentViewPlugin } from "../../payment-view/useOpenPaymentViewPlugin.ts";

/**
 * Adds a card on the web shop's page for it, which lies over the app. Returns whether that is under
 * way, and a function that begins it.
 */
export const useAddPaymentCard = () => {
  const texts = useMemberCardWalletLanguageText().pages.memberCardWallet;
  const getUrl = useStandaloneAddPaymentCardUrl();
  const openView = useOpenPaymentViewPlugin();

  const showFailure = (id: string) =>
    showErrorNotification({ id, messages: [texts.failedToAddCardMessage ?? ""] });

  const isLoadingCards = useAddMemberPaymentCardCompleteListener(
    () =>
      showSuccessNotification({
        id: "add-member-payment-card-success",
        messages: [texts.cardAddedSuccessfullyMessage ?? ""],
      }),
    (error) => {
      mobileCoreLogger.error("Failed to add member payment card", error);
      showFailure("add-member-payment-card-failed");
    },
  );

  // The view's events come before this ends, which it does however the view was closed.
  const [isViewOpen, addCard] = useRunning(async () => {
    try {
      const url = await getUrl();
      const token = await getLastingMemberToken();
      if (!token) throw new Error("There is no member's token for the page.");
      const { AddMemberPaymentCard } = PaymentViewType;
      await openView(AddMemberPaymentCard, url, texts.addCardHeading ?? "", JSON.stringify(token));
    } catch (error) {
      mobileCoreLogger.error("Error trying to add member payment card", error);
      showFailure("failed-to-add-member-payment-card");
    }
  });
  return [isViewOpen || isLoadingCards, addCard] as const;
};
