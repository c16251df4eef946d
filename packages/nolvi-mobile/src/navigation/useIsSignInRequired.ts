import { useLoyaltyConfiguration } from "nolvi-mobile-core/settings";

/** Whether the chain's app is for members only. */
export const useIsSignInRequired = () => useLoyaltyConfiguration().signIn?.isRequired ?? false;
