/*
 * Draws the bar with a button for each option and, if a menu is passed, one more that toggles it.
 * The parent holds the open state, so a tap only reports the wish through `setIsMenuOpen` and the
 * new state comes back as a prop. The selected button follows from the current path. While the
 * cart or a dialog lies over the bar, it is inert and takes neither taps nor focus.
 */
import { useSharedLanguageText } from "nolvi-mobile-core/settings";
import { useEffect, useRef } from "react";
import type { ReactNode } from "react";
import { Icon, WexelNotificationListComponent } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { useBackdrop } from "../context/BackdropContext.ts";
import type { MobileNavigationOption } from "../context/MobileNavigationOptions.ts";
import { getIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { useOpenTab, usePathname } from "../navigation/useNavigation.ts";
import { AnimatedMoreIcon } from "./AnimatedMoreIcon.tsx";
import { useIsBelowDialog } from "./useIsBelowDialog.ts";
import "./TabBar.css";

interface TabBarProps {
  options: readonly MobileNavigationOption[];
  /**
   * False only adds a class modifier: the bar and its menu stay mounted.
   */
  isVisible: boolean;
  /** The options that don't fit in the bar, shown below it. */
  menu?: ReactNode;
  isMenuOpen: boolean;
  setIsMenuOpen: (isOpen: boolean) => void;
}

const css = cssBlock("nm-navigation-tab-bar");

/** When the menu closes, the focus returns to its button, unless a page opens and takes it. */
const useMenuButton = (isMenuOpen: boolean) => {
  const menuButton = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    // Kept in a variable because the ref may already be empty when the cleanup runs on unmount.
    const button = menuButton.current;
    if (!isMenuOpen || !button) return undefined;
    // As a cleanup this runs when an open menu closes. Focus on the body or still inside the bar
    // counts as lost; focus that has gone elsewhere on the page is left there. During a page
    // transition nothing is focused, since the new page will take the focus.
    return () => {
      const { activeElement, body } = document;
      const isFocusLost = activeElement === body || button.closest("nav")?.contains(activeElement);
      if (isFocusLost && getIsTransitionAnimationCompleted()) button.focus();
    };
  }, [isMenuOpen]);
  return menuButton;
};

export const TabBar = (props: TabBarProps) => {
  const { options, isVisible, menu, isMenuOpen, setIsMenuOpen } = props;
  const { navigation } = useSharedLanguageText().components;
  const pathname = usePathname();
  const openTab = useOpenTab();
  const menuButton = useMenuButton(isMenuOpen);
  const isCartOpen = Boolean(useBackdrop().backdropConfig.isBelowFooter);
  const isBelowDialog = useIsBelowDialog();

  // An option's `onClick` takes the place of its path: with both, no tab is opened. The menu is
  // closed first because the parent's setter also hides the backdrop, which would undo one that
  // `onClick` shows. The setter clears notifications as well, so it isn't called when the menu is
  // already closed.
  const open = ({ path, onClick }: MobileNavigationOption) => {
    if (isMenuOpen) setIsMenuOpen(false);
    if (onClick) onClick();
    else if (path) openTab(path);
  };
  return (
    <nav
      className={css.block({ menuOpen: isMenuOpen, hidden: !isVisible, covered: isCartOpen })}
      inert={isCartOpen || isBelowDialog}
    >
      {isMenuOpen && (
        <div className={css.element("notifications")}>
          <WexelNotificationListComponent />
        </div>
      )}
      <div className={css.element("buttons")}>
        {options.map((option) => {
          // A substring match keeps the tab selected on its subpages: "/a" is selected at "/a/b"
          // too. If one option's path contains another's, both can be selected at once. An option
          // without a path never is.
          const selected = option.path !== undefined && pathname.includes(option.path);
          return (
            <button
              key={option.id}
              type="button"
              className={css.element("button", { selected: selected && !isMenuOpen })}
              aria-current={selected ? "page" : undefined}
              onClick={() => open(option)}
            >
              <Icon
                name={selected ? `${option.icon}-selected` : (option.icon ?? option.id)}
                className={css.element("icon")}
              />
              <span className={css.element("label")}>{option.label}</span>
            </button>
          );
        })}
        {menu && (
          <button
            ref={menuButton}
            type="button"
            className={css.element("button", { selected: isMenuOpen })}
            aria-expanded={isMenuOpen}
            onClick={() => setIsMenuOpen(!isMenuOpen)}
          >
            <AnimatedMoreIcon isOpen={isMenuOpen} className={css.element("icon")} />
            <span className={css.element("label")}>
              {isMenuOpen ? navigation.closeMoreMenuButtonLabel : navigation.moreLabel}
            </span>
          </button>
        )}
      </div>
      {menu}
    </nav>
  );
};
TabBar.displayName = "TabBar";
