/*
 * Draws the main button of a page, with an optional cart button beside it and an optional
 * secondary button below. Taps on the main and secondary buttons count only once the page
 * transition has completed. The main action is then handed to the footer context, which gets the
 * handler itself instead of its result.
 */
import { clearNotifications } from "ulk-domain/notifications";
import { Button } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { useFooterContext } from "../context/FooterContext.ts";
import { getIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { OrderCartButton } from "./OrderCartButton.tsx";
import "./NavigationBar.css";

/**
 * The values go into the class name as the backgroundType modifier, so the stylesheet has to know
 * the same words.
 */
export const NavigationBarBackground = {
  Normal: "normal",
  Transparent: "transparent",
  Inline: "inline",
} as const;
/**
 * The union of the values above, "normal" | "transparent" | "inline", under the same name as the
 * object, so one import serves as both.
 */
export type NavigationBarBackground =
  (typeof NavigationBarBackground)[keyof typeof NavigationBarBackground];

/** The page's main button, at the bottom. */
export interface NavigationBarProps {
  proceedButtonLabel: string;
  /** While it runs, the rest of the app is blocked. */
  onProceedButtonClicked?: () => unknown;
  /**
   * Disables the main button and the cart button. The secondary button stays usable unless its own
   * disabled is set.
   */
  isLoading?: boolean;
  disableProceedButton?: boolean;
  isOrderCartToastOpen?: boolean;
  /** Without it there is no cart button. */
  onOrderCartButtonClicked?: () => void;
  /** Default: normal. */
  backgroundType?: NavigationBarBackground;
  /**
   * Spread onto the button before its class, color and click handler, so those three can't be
   * replaced from here.
   */
  secondaryButton?: { label: string; onClick: () => void; disabled?: boolean };
  belowNetworkConnectionStatusBanner?: boolean;
}

const css = cssBlock("nm-navigation-bar");

export const NavigationBar = (props: NavigationBarProps) => {
  const { isLoading, onOrderCartButtonClicked, secondaryButton } = props;
  const { backgroundType = NavigationBarBackground.Normal } = props;
  const { onNavBarProceedButtonClicked } = useFooterContext();

  const proceed = () => {
    // The tap was meant for the previous page.
    if (!getIsTransitionAnimationCompleted()) return undefined;
    // Notifications from an earlier attempt go first, so that those the action raises are not
    // cleared with them.
    clearNotifications();
    // The handler is passed on uncalled, and may be undefined. The result is returned so that the
    // button receives it too.
    return onNavBarProceedButtonClicked(props.onProceedButtonClicked);
  };
  return (
    <div className={css.block({ backgroundType })}>
      <div className={css.element("primary-buttons-wrapper")}>
        <Button
          className={css.element("action-button")}
          color="Primary"
          label={props.proceedButtonLabel}
          loading={isLoading}
          disabled={isLoading || props.disableProceedButton}
          onClick={proceed}
        />
        {onOrderCartButtonClicked && (
          <OrderCartButton
            disabled={isLoading}
            isCartToastOpen={props.isOrderCartToastOpen}
            onCartButtonClick={onOrderCartButtonClicked}
          />
        )}
      </div>
      {secondaryButton && (
        <div className={css.element("secondary-button-wrapper")}>
          <Button
            {...secondaryButton}
            className={css.element("secondary-action-button")}
            color="Secondary"
            onClick={() => {
              // The same guard as in proceed, but the action runs directly, without clearing
              // notifications or going through the footer context.
              if (getIsTransitionAnimationCompleted()) secondaryButton.onClick();
            }}
          />
        </div>
      )}
    </div>
  );
};
NavigationBar.displayName = "NavigationBar";
