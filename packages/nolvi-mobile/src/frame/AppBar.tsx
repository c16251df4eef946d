import type { ReactNode } from "react";
import { Heading, VisuallyHidden } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { CinemaLogo } from "./CinemaLogo.tsx";
import { useSecretMenuTapCounter } from "./useSecretMenuTapCounter.ts";
import "./AppBar.css";

export interface AppBarButton {
  ariaLabel: string;
  icon: ReactNode;
  onClick: () => void;
}

interface AppBarProps {
  /** By default 1. */
  headingLevel?: 1 | 2;
  heading?: ReactNode;
  /** A logo instead of the title. */
  logoUrl?: string;
  logoSvg?: string;
  /** The page's name for screen readers when a logo is shown. Default: the app's name. */
  label?: string;
  startButton?: AppBarButton;
  endButton?: AppBarButton;
  isPageLoading?: boolean;
  /** Buttons are disabled during the page transition. */
  isTransitionAnimationCompleted?: boolean;
  className?: string;
  /** Shown above the bar. */
  children?: ReactNode;
}

const css = cssBlock("nm-app-bar");

interface BarButtonProps {
  button?: AppBarButton;
  side: "start" | "end";
  isDisabled: boolean;
}

/** Keeps its space without a button, so that the title stays centred. */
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
      // A disabled button would lose the focus and not get it back after the transition.
      aria-disabled={isDisabled || undefined}
      onClick={isDisabled ? undefined : button.onClick}
    >
      {button.icon}
    </button>
  ) : (
    <div className="nm-app-bar-placeholder-button" />
  );

export const AppBar = (props: AppBarProps) => {
  const { heading, logoUrl, logoSvg, isPageLoading = false, children } = props;
  const { isTransitionAnimationCompleted = true } = props;
  const { appName } = useAppConfigContext().appInfo;
  const countTap = useSecretMenuTapCounter();
  const hasLogo = Boolean(logoUrl || logoSvg);
  const isDisabled = !isTransitionAnimationCompleted || isPageLoading;
  return (
    <div className={css.block({}, props.className)}>
      {children && <div className={css.element("top-content")}>{children}</div>}
      <BarButton side="start" button={props.startButton} isDisabled={isDisabled} />
      {/* Developers tap it to open their menu; it does nothing for guests. */}
      <div className={css.element("title")} onClick={countTap}>
        {/* Gets the focus when its page opens. */}
        <Heading
          level={`h${props.headingLevel ?? 1}`}
          className={css.element("heading")}
          tabIndex={-1}
        >
          {hasLogo ? (
            <>
              <VisuallyHidden as="span">{props.label ?? appName}</VisuallyHidden>
              <span aria-hidden="true">
                <CinemaLogo url={logoUrl} svg={logoSvg} alt="logo" />
              </span>
            </>
          ) : (
            heading
          )}
        </Heading>
      </div>
      <BarButton side="end" button={props.endButton} isDisabled={isDisabled} />
    </div>
  );
};
AppBar.displayName = "AppBar";
