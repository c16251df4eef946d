import type { ReactNode } from "react";
import { cssBlock } from "ulk-ui/frame";
import { CinemaLogo } from "./CinemaLogo.tsx";
import { useSecretMenuTapCounter } from "./useSecretMenuTapCounter.ts";
import "./AppBar.css";

export interface AppBarButton {
  ariaLabel: string;
  icon: ReactNode;
  onClick: () => void;
}

interface AppBarProps {
  heading?: ReactNode;
  /** A logo in place of the heading. */
  logoUrl?: string;
  logoSvg?: string;
  startButton?: AppBarButton;
  endButton?: AppBarButton;
  isPageLoading?: boolean;
  /** While a page comes in, its buttons wait. */
  isTransitionAnimationCompleted?: boolean;
  className?: string;
  /** Above the bar. */
  children?: ReactNode;
}

const css = cssBlock("nm-app-bar");

interface BarButtonProps {
  button?: AppBarButton;
  side: "start" | "end";
  isDisabled: boolean;
}

/** Without a button its room stays, so that the title keeps to the middle. */
const BarButton = ({ button, side, isDisabled }: BarButtonProps) =>
  button ? (
    <button
      type="button"
      className={css.element(
        "button",
        { animatingDisabled: isDisabled },
        css.element(`button-${side}`),
      )}
      aria-label={button.ariaLabel}
      disabled={isDisabled}
      onClick={button.onClick}
    >
      {button.icon}
    </button>
  ) : (
    <div className="nm-app-bar-placeholder-button" />
  );

export const AppBar = (props: AppBarProps) => {
  const { heading, logoUrl, logoSvg, isPageLoading = false, children } = props;
  const { isTransitionAnimationCompleted = true } = props;
  const countTap = useSecretMenuTapCounter();
  const isDisabled = !isTransitionAnimationCompleted || isPageLoading;
  return (
    <div className={css.block({}, props.className)}>
      {children && <div className={css.element("top-content")}>{children}</div>}
      <BarButton side="start" button={props.startButton} isDisabled={isDisabled} />
      {/* Developers tap it to open their menu; it does nothing for guests. */}
      <div className={css.element("title")} onClick={countTap}>
        {logoUrl || logoSvg ? (
          <CinemaLogo url={logoUrl} svg={logoSvg} alt="logo" />
        ) : (
          <h1 className={css.element("heading")}>{heading}</h1>
        )}
      </div>
      <BarButton side="end" button={props.endButton} isDisabled={isDisabled} />
    </div>
  );
};
AppBar.displayName = "AppBar";
