/*
 * Draws the shared wallet badge with the words for Google's wallet in the given language, or else
 * in English. The variant becomes a CSS modifier.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { resolveLocaleAsset } from "./resolveLocaleAsset.ts";
import { googleWalletBadges } from "./walletBadges.ts";
import { WalletBadgeButton } from "./WalletBadgeButton.tsx";
import type { AddToWalletButtonProps } from "./WalletBadgeButton.tsx";

interface AddToGoogleWalletButtonProps extends AddToWalletButtonProps {
  /** A compact badge is only as wide as its words. */
  variant?: "primary" | "compact";
}

const css = cssBlock("wx-add-to-google-wallet-button");

export const AddToGoogleWalletButton = (props: AddToGoogleWalletButtonProps) => {
  // These two are taken out because WalletBadgeButton knows neither: it gets a finished label and
  // a record of modifiers instead.
  const { lang, variant = "primary", ...button } = props;
  return (
    <WalletBadgeButton
      {...button}
      css={css}
      modifiers={{ variant }}
      label={resolveLocaleAsset(googleWalletBadges, lang, googleWalletBadges.en)}
    />
  );
};
AddToGoogleWalletButton.displayName = "AddToGoogleWalletButton";
