/*
 * Draws the button behind both wallet badges, an icon with a label. The caller passes its own
 * CssBlock, so each wallet has its own class names, while the class `wx-wallet-badge` and the
 * height variable are common to both.
 */
import type { CSSProperties, MouseEvent } from "react";
import { Icon } from "../../basics/icon/Icon.tsx";
import type { CssBlock } from "../../frame/cssBlock.ts";
import "./WalletBadgeButton.css";

export interface AddToWalletButtonProps {
  onClick: (event: MouseEvent) => void;
  /** The language of the badge, by default English. */
  lang?: string;
  /** In pixels. */
  height?: number;
  /** Ignores clicks. */
  loading?: boolean;
  /**
   * Takes the place of the badge's words as the name that a screen reader says.
   */
  ariaLabel?: string;
  className?: string;
}

/**
 * Leaves out `lang`, as the label already comes in the right language.
 */
interface WalletBadgeButtonProps extends Omit<AddToWalletButtonProps, "lang"> {
  css: CssBlock;
  modifiers?: Record<string, string>;
  label: string;
}

/** Both wallets have the same badge, apart from its words. */
export const WalletBadgeButton = (props: WalletBadgeButtonProps) => {
  const { css, modifiers, label, height = 50, loading = false } = props;
  const { onClick, ariaLabel, className } = props;
  return (
    <button
      type="button"
      className={css.block({ ...modifiers, loading }, `wx-wallet-badge ${className ?? ""}`)}
      style={{ "--wallet-badge-height": `${height}px` } as CSSProperties}
      aria-label={ariaLabel}
      aria-disabled={loading || undefined}
      onClick={(event) => {
        // `aria-disabled` only announces the state. The button keeps its focus and still receives
        // clicks while loading, so they have to be dropped here.
        if (!loading) onClick(event);
      }}
    >
      <Icon name="credit-card" className={css.element("icon", { loading })} />
      <span>{label}</span>
    </button>
  );
};
WalletBadgeButton.displayName = "WalletBadgeButton";
