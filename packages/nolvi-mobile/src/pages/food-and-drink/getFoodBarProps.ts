import { NavigationBarBackground } from "../../frame/NavigationBar.tsx";
import type { NavigationBarProps } from "../../frame/NavigationBar.tsx";

/** The bar at the bottom of a page for food alone, which lies on the menu while the cart is closed. */
export const getFoodBarProps = (
  { isProceeding, proceed }: { isProceeding: boolean; proceed: () => Promise<void> },
  proceedButtonLabel: string,
): NavigationBarProps => ({
  proceedButtonLabel,
  onProceedButtonClicked: proceed,
  isLoading: isProceeding,
  backgroundType: NavigationBarBackground.Transparent,
  belowNetworkConnectionStatusBanner: true,
});
