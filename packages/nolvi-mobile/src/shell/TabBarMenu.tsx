/*
 * Lists navigation options as buttons and passes the path of a chosen one to the parent, which
 * closes the menu and opens the tab. The watchlist is locked, with its own icon and a disabled
 * button, while no member is signed in.
 */
import { DefaultPageMobile, NavigationItemType } from "nolvi-mobile-core/content";
import { observer } from "mobx-react-lite";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { cssBlock, useIsPainted } from "ulk-ui/frame";
import type { MobileNavigationOption } from "../context/MobileNavigationOptions.ts";
import { ListItemButton } from "../frame/ListItemButton.tsx";

interface TabBarMenuProps {
  navigationOptions: readonly MobileNavigationOption[];
  isOpen: boolean;
  activePathname: string;
  onEntrySelected: (path: string) => void;
}

const css = cssBlock("nm-tab-bar-menu");

/**
 * The lock goes before the type: a locked watchlist shows it even if its type is external.
 */
const getIcon = ({ page, type }: MobileNavigationOption, isLocked: boolean) => {
  if (page === DefaultPageMobile.Watchlist && isLocked) return "lock";
  return type === NavigationItemType.External ? "external-navigation" : "chevron-right";
};

/** The pages that don't fit in the tab bar. */
export const TabBarMenu = observer((props: TabBarMenuProps) => {
  const { navigationOptions, isOpen, activePathname, onEntrySelected } = props;
  // Closed, it lies below the screen.
  const isInReach = useIsPainted() || isOpen;
  // `useIsPainted` stands first in the condition above because a hook must run on every render;
  // behind `isOpen` it would be skipped while the menu is open.
  if (!isInReach) return null;
  return (
    <ul className={css.block({ open: isOpen })} inert={!isOpen}>
      {navigationOptions.map((option) => {
        const isLocked = option.page === DefaultPageMobile.Watchlist && !isMemberSignedIn();
        return (
          <ListItemButton
            key={option.id}
            label={option.label}
            icon={getIcon(option, isLocked)}
            selected={option.path === activePathname}
            disabled={isLocked}
            onClick={() => {
              // Unlike in the bar, an option with both gets both: first its `onClick`, then its
              // path is opened.
              option.onClick?.();
              if (!isLocked && option.path) onEntrySelected(option.path);
            }}
          />
        );
      })}
    </ul>
  );
});
TabBarMenu.displayName = "TabBarMenu";
