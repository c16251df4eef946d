import { clearNotifications } from "ulk-domain/notifications";
import { Button } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { getIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { useFooterContext } from "../context/FooterContext.ts";
import { NavigationBarBackground } from "./NavigationBarProps.ts";
import type { NavigationBarProps } from "./NavigationBarProps.ts";
import { OrderCartButton } from "./OrderCartButton.tsx";
import "./NavigationBar.css";

const css = cssBlock("nm-navigation-bar");

export const NavigationBar = (props: NavigationBarProps) => {
  const { isLoading, onOrderCartButtonClicked, secondaryButton } = props;
  const { backgroundType = NavigationBarBackground.Normal } = props;
  const { onNavBarProceedButtonClicked } = useFooterContext();

  const proceed = () => {
    // The tap was meant for the page that has just gone.
    if (!getIsTransitionAnimationCompleted()) return undefined;
    clearNotifications();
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
              if (getIsTransitionAnimationCompleted()) secondaryButton.onClick();
            }}
          />
        </div>
      )}
    </div>
  );
};
NavigationBar.displayName = "NavigationBar";
