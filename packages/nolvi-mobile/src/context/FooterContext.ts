import { createContext, use } from "react";

/** What the foot of the page knows of the shell around it. */
export interface FooterContextValue {
  isMoreMenuOpen: boolean;
  isTabBarVisible: boolean;
  /** A sheet shows notifications itself. */
  isNotificationListEnabled: boolean;
  setIsNotificationListEnabled: (isEnabled: boolean) => void;
  /** Runs the action of the page's main button, with everything else out of reach. */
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
