/*
 * Draws the header of a page: a start button, the title or logo, and the member button. The start
 * button is the caller's if given, otherwise a back button on pages that aren't top level. While
 * something covers the page, the whole header is inert.
 */
import { IonHeader } from "@ionic/react";
import { observer } from "mobx-react-lite";
import { useSharedLanguageText } from "nolvi-mobile-core/settings";
import { Icon } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { useBackdrop } from "../context/BackdropContext.ts";
import { findRoute, getIsTopLevelRoute } from "../context/AppRoute.ts";
import { useIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { useNavigation, useOwnPathname } from "../navigation/useNavigation.ts";
import { AppBar } from "./AppBar.tsx";
import type { AppBarButton } from "./AppBar.tsx";
import { useMemberButton } from "./useMemberButton.tsx";
import "./PageHeader.css";

export interface PageHeaderProps {
  heading?: string;
  /** A logo instead of the title. */
  logoUrl?: string;
  logoSvg?: string;
  /** The page's name for screen readers when a logo is shown. Default: the app's name. */
  label?: string;
  /** Replaces the back button. */
  startButton?: AppBarButton;
  /**
   * Hides just the back button; a startButton that is given still shows.
   */
  hideStartButton?: boolean;
  /** Default: true. */
  showHeader?: boolean;
  /** Disables its buttons. */
  isPageLoading?: boolean;
}

const css = cssBlock("nm-page-header");

/**
 * Gives undefined on a top-level route, where the app bar then has no start button unless the
 * caller passes one.
 */
const useBackButton = (): AppBarButton | undefined => {
  const { button } = useSharedLanguageText().components;
  const { goBack } = useNavigation();
  // Looked up by the page's own path, not the current one, so a page that is being covered by
  // another keeps the button it had.
  const route = findRoute(useAppConfigContext().routes, useOwnPathname());
  if (getIsTopLevelRoute(route)) return undefined;
  return {
    ariaLabel: button.backLabel,
    icon: <Icon name="arrow-left-bold" className={css.element("back-icon")} />,
    onClick: goBack,
  };
};

export const PageHeader = observer((props: PageHeaderProps) => {
  // What is left in appBar, such as heading, logo and isPageLoading, goes to the app bar as it is.
  const { startButton, hideStartButton, showHeader = true, ...appBar } = props;
  // Built even if it isn't shown, since hooks can't be called conditionally.
  const backButton = useBackButton();
  const memberButton = useMemberButton();
  const isTransitionAnimationCompleted = useIsTransitionAnimationCompleted();
  // Without showHeader the header element remains, but empty.
  return (
    <IonHeader mode="md" className={css.block()} inert={useBackdrop().isPageCovered}>
      {showHeader && (
        <AppBar
          {...appBar}
          startButton={startButton ?? (hideStartButton ? undefined : backButton)}
          endButton={memberButton}
          isTransitionAnimationCompleted={isTransitionAnimationCompleted}
        />
      )}
    </IonHeader>
  );
});
PageHeader.displayName = "PageHeader";
