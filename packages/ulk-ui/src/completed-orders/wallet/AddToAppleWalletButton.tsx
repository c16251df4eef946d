/*
 * Draws the shared wallet badge with the words for Apple's wallet in the given language, or in
 * English if the table has none. The remaining props go on to WalletBadgeButton unchanged.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { resolveLocaleAsset } from "./resolveLocaleAsset.ts";
import { appleWalletBadges } from "./walletBadges.ts";
import { WalletBadgeButton } from "./WalletBadgeButton.tsx";
import type { AddToWalletButtonProps } from "./WalletBadgeButton.tsx";

const css = cssBlock("wx-add-to-apple-wallet-button");

export const AddToAppleWalletButton = ({ lang, ...button }: AddToWalletButtonProps) => (
  <WalletBadgeButton
    {...button}
    css={css}
    label={resolveLocaleAsset(appleWalletBadges, lang, appleWalletBadges.en)}
  />
);
AddToAppleWalletButton.displayName = "AddToAppleWalletButton";
