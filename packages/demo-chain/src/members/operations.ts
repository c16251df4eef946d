import { accountOperations } from "./account.ts";
import { masterDataOperations } from "./masterData.ts";
import { rewardOperations } from "./rewardOperations.ts";
import { sessionControls } from "./sessionControls.ts";
import { signInOperations } from "./signIn.ts";
import { signUpOperations } from "./signUp.ts";
import { transactionOperations } from "./transactions.ts";
import { walletOperations } from "./wallet.ts";
import { watchlistOperations } from "./watchlist.ts";

/** Signing in and up, and everything on a member's account. */
export const memberOperations = {
  ...signInOperations,
  ...signUpOperations,
  ...accountOperations,
  ...masterDataOperations,
  ...rewardOperations,
  ...transactionOperations,
  ...walletOperations,
  ...watchlistOperations,
  ...sessionControls,
};
