import { createContext, use } from "react";

/** Top covers the whole app with the tab bar; Page only the visible page. */
export const BackdropPriority = { Top: "Top", Page: "Page" } as const;
export type BackdropPriority = keyof typeof BackdropPriority;

export interface BackdropConfig {
  show: boolean;
  color?: "dark" | "light";
  /** Ignores taps and the phone's back button. */
  isDisabled?: boolean;
  priority?: BackdropPriority;
  /** Leaves the page's main button free, and what stands above it. */
  isBelowFooter?: boolean;
  onClick?: () => void;
}

export const hiddenBackdrop: BackdropConfig = { show: false };
/** Under the open menu. */
export const pageBackdrop: BackdropConfig = {
  show: true,
  color: "dark",
  priority: BackdropPriority.Page,
};
/** Under the open cart, which stands on the page's footer. */
export const cartBackdrop: BackdropConfig = { ...pageBackdrop, isBelowFooter: true };
/** While an action runs that must not be interrupted. */
export const blockingBackdrop: BackdropConfig = {
  show: true,
  color: "light",
  isDisabled: true,
  priority: BackdropPriority.Top,
};

export const BackdropContext = createContext<{
  backdropConfig: BackdropConfig;
  setBackdropConfig: (config: BackdropConfig) => void;
}>({ backdropConfig: hiddenBackdrop, setBackdropConfig: () => {} });

export const useBackdrop = () => {
  const { backdropConfig, setBackdropConfig } = use(BackdropContext);
  return {
    backdropConfig,
    isBackdropVisible: backdropConfig.show,
    /** Under the open menu: hidden from the keyboard and screen readers too. */
    isPageCovered: backdropConfig.show && backdropConfig.priority === BackdropPriority.Page,
    isBackdropBlocking: backdropConfig.show && Boolean(backdropConfig.isDisabled),
    showBackdrop: (config: Partial<BackdropConfig>) => setBackdropConfig({ show: true, ...config }),
    hideBackdrop: () => setBackdropConfig(hiddenBackdrop),
  };
};
