/*
 * Loads the member's saved cards and draws them, or a skeleton or error message in their place.
 * The props go into a context, so the view below gets only the cards. The cards are read from the
 * store while an observer renders, so the wallet is drawn again when they change, for instance
 * after a removal.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { getMemberPaymentCards, loadMemberPaymentCards } from "ulk-domain/member/account";
import { getFailedMessage } from "../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useMemberContext } from "../context/MemberContextValue.ts";
import {
  memberPaymentCardWalletDefaults,
  memberPaymentCardWalletSchema,
} from "./MemberPaymentCardWallet.defaults.ts";
import type { MemberPaymentCardWalletProps } from "./MemberPaymentCardWallet.defaults.ts";
import { MemberPaymentCardWalletContext } from "./MemberPaymentCardWalletContext.ts";
import { MemberPaymentCardWalletView } from "./MemberPaymentCardWalletView.tsx";
import "./MemberPaymentCardWallet.css";

const css = cssBlock("wx-member-payment-card-wallet");
/**
 * A block of its own, as the message for a failed load takes the place of the wallet.
 */
const messageCss = cssBlock("wx-member-payment-card-wallet-message");

/**
 * Two empty cards, whatever the real number, which isn't known before loading. Their names serve
 * only as keys.
 */
export const MemberPaymentCardWalletSkeleton = () => (
  <div className={css.block()} aria-busy="true">
    {["first", "second"].map((card) => (
      <div key={card} className={css.element("card", { skeleton: true })}>
        <div className="wx-skeleton" />
      </div>
    ))}
  </div>
);
MemberPaymentCardWalletSkeleton.displayName = "MemberPaymentCardWalletSkeleton";

/** The cards that the member has saved for later payments. */
export const MemberPaymentCardWallet = observer((props: MemberPaymentCardWalletProps) => {
  const { config, displayText, assets, events } = props;
  const { member } = useMemberContext();
  // Keeps the context value the same object while its four parts are unchanged. A new object on
  // each render would make every reader of the context render again.
  const value = useMemo(
    () => ({ config, displayText, assets, events }),
    [config, displayText, assets, events],
  );
  // Must stay below useMemo: React needs the same hooks in the same order on each render, also
  // when a member signs in or out. Returning here also means that no cards are requested without a
  // member.
  if (!member) return null;
  return (
    <MemberPaymentCardWalletContext value={value}>
      <Loaded
        load={loadMemberPaymentCards}
        data={getMemberPaymentCards()}
        skeleton={<MemberPaymentCardWalletSkeleton />}
        failed={getFailedMessage(props, messageCss.block({ type: "FailedToLoadData" }))}
      >
        {(cards) => <MemberPaymentCardWalletView cards={cards} />}
      </Loaded>
    </MemberPaymentCardWalletContext>
  );
});
MemberPaymentCardWallet.displayName = "MemberPaymentCardWallet";

/**
 * The form for apps, which can leave out any prop that has a default.
 */
export const WexelMemberPaymentCardWalletComponent = publicComponent(
  MemberPaymentCardWallet,
  memberPaymentCardWalletDefaults,
  memberPaymentCardWalletSchema,
);
