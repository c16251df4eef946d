import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useMemo, useReducer, useRef } from "react";
import type { ReactNode } from "react";
import {
  BackdropContext,
  BackdropPriority,
  blockingBackdrop,
  hiddenBackdrop,
} from "../context/BackdropContext.ts";
import type { BackdropConfig } from "../context/BackdropContext.ts";
import { FooterContext } from "../context/FooterContext.ts";
import { Backdrop } from "../frame/Backdrop.tsx";

interface ShellContextsProps {
  backdropConfig: BackdropConfig;
  setBackdropConfig: (config: BackdropConfig) => void;
  isMoreMenuOpen: boolean;
  setIsMoreMenuOpen: (isOpen: boolean) => void;
  isTabBarVisible: boolean;
  children?: ReactNode;
}

/** A sheet may lie on another: the page's list comes back with the last of them. */
const countSheets = (sheets: number, isEnabled: boolean) => sheets + (isEnabled ? -1 : 1);

/** What the foot of a page and the shell around it know of each other. */
export const ShellContexts = (props: ShellContextsProps) => {
  const { backdropConfig, setBackdropConfig, children } = props;
  const { isMoreMenuOpen, setIsMoreMenuOpen, isTabBarVisible } = props;
  const [sheets, setIsNotificationListEnabled] = useReducer(countSheets, 0);
  const isNotificationListEnabled = sheets === 0;
  const isActionRunning = useRef(false);
  const backdrop = useMemo(
    () => ({ backdropConfig, setBackdropConfig }),
    [backdropConfig, setBackdropConfig],
  );
  const footer = useMemo(() => {
    const runAlone = async (action?: () => unknown) => {
      // The backdrop keeps taps away, but no keys: Enter, held down, would pay twice.
      if (isActionRunning.current) return;
      setIsMoreMenuOpen(false);
      if (!action) return;
      isActionRunning.current = true;
      setBackdropConfig(blockingBackdrop);
      try {
        await action();
      } catch (error) {
        mobileCoreLogger.error("Failed to proceed", error);
      } finally {
        isActionRunning.current = false;
        setBackdropConfig(hiddenBackdrop);
      }
    };
    return {
      isMoreMenuOpen,
      isTabBarVisible,
      isNotificationListEnabled,
      setIsNotificationListEnabled,
      onNavBarProceedButtonClicked: runAlone,
    };
  }, [
    isMoreMenuOpen,
    isTabBarVisible,
    isNotificationListEnabled,
    setIsMoreMenuOpen,
    setBackdropConfig,
  ]);
  return (
    <BackdropContext value={backdrop}>
      <FooterContext value={footer}>{children}</FooterContext>
      {backdropConfig.priority === BackdropPriority.Top && <Backdrop {...backdropConfig} />}
    </BackdropContext>
  );
};
