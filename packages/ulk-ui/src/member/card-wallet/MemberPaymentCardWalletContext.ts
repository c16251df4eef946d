import { use } from "react";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type { MemberPaymentCardWalletProps } from "./MemberPaymentCardWallet.defaults.ts";

export const MemberPaymentCardWalletContext =
  createComponentContext<MemberPaymentCardWalletProps>();

/** The wallet that a component is part of. */
export const useMemberPaymentCardWallet = () => use(MemberPaymentCardWalletContext);
