export const NavigationBarBackground = {
  Normal: "normal",
  Transparent: "transparent",
  Inline: "inline",
} as const;
export type NavigationBarBackground =
  (typeof NavigationBarBackground)[keyof typeof NavigationBarBackground];

/** The page's one action, at the thumb. */
export interface NavigationBarProps {
  proceedButtonLabel: string;
  /** Waited for, with everything else out of reach. */
  onProceedButtonClicked?: () => unknown;
  isLoading?: boolean;
  disableProceedButton?: boolean;
  isOrderCartToastOpen?: boolean;
  /** Without it there is no cart button. */
  onOrderCartButtonClicked?: () => void;
  /** Normal unless given. */
  backgroundType?: NavigationBarBackground;
  secondaryButton?: { label: string; onClick: () => void; disabled?: boolean };
  belowNetworkConnectionStatusBanner?: boolean;
}
