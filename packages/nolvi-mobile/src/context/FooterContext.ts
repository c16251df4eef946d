import { createContext, use } from "react";

/** What a page's footer needs from the shell. */
interface FooterContextValue {
  isMoreMenuOpen: boolean;
  isTabBarVisible: boolean;
  /** An open modal shows notifications itself. */
  isNotificationListEnabled: boolean;
  setIsNotificationListEnabled: (isEnabled: boolean) => void;
  /** Runs the action of the page's main button while the rest of the app is blocked. */
  onNavBarProceedButtonClicked: (action?: () => unknown) => Promise<void>;
}

export const FooterContext = createContext<FooterContextValue>({
  isMoreMenuOpen: false,
  isTabBarVisible: false,
  isNotificationListEnabled: true,
  setIsNotificationListEnabled: () => {},
  onNavBarProceedButtonClicked: async () => {},
});

export const useFooterContext = () => use(FooterContext);
