/*
 * Shows a member's saved payment cards and starts the adding of a new one. While a card is being
 * added, a loading view takes the place of the wallet.
 */
import {
  useLoyaltyLanguageText,
  useMemberCardWalletLanguageText,
} from "nolvi-mobile-core/settings";
import { cssBlock } from "ulk-ui/frame";
import { WexelMemberContextComponent, WexelMemberPaymentCardWalletComponent } from "ulk-ui/member";
import { FullPageLoading } from "../../frame/FullPageLoading.tsx";
import { MemberOnlyPage } from "../../members/MemberOnlyPage.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { useAddPaymentCard } from "./useAddPaymentCard.ts";

const css = cssBlock("nm-member-card-wallet-page");

const config = { addPaymentCardButton: { show: true } };

/** The cards that the member has saved for later payments. */
export const MemberCardWalletPage = () => {
  const memberContextTexts = useLoyaltyLanguageText().general.omnichannel?.memberContext;
  const texts = useMemberCardWalletLanguageText();
  // True while the payment view is open and also while the cards load afterwards, so the page
  // doesn't return to the wallet between the two.
  const [isAddingCard, addCard] = useAddPaymentCard();
  // Swapping the wallet for the loading view unmounts it, so it is mounted afresh afterwards.
  // Refreshing is off meanwhile.
  return (
    <MemberOnlyPage
      className={css.block({ loading: isAddingCard })}
      heading={texts.pages.memberCardWallet.heading}
      isPageLoading={isAddingCard}
      enableRefresh={!isAddingCard}
    >
      {isAddingCard ? (
        <FullPageLoading />
      ) : (
        <PageSection>
          <WexelMemberContextComponent displayText={memberContextTexts}>
            <WexelMemberPaymentCardWalletComponent
              config={config}
              displayText={texts.omnichannel?.memberPaymentCardWallet}
              events={{ onAddPaymentCardButtonClicked: () => void addCard() }}
            />
          </WexelMemberContextComponent>
        </PageSection>
      )}
    </MemberOnlyPage>
  );
};
MemberCardWalletPage.displayName = "MemberCardWalletPage";
