/*
 * Shares the backdrop and the footer state with everything rendered inside, and lets Escape act on
 * the current backdrop. The menu state and backdrop config belong to the parent; the count of open
 * modals and the flag for a running action are kept here. A proceed button hands its action to
 * `runBlocking`, which closes the menu, blocks the page, awaits the action and hides the backdrop
 * again.
 */
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect, useEffectEvent, useMemo, useReducer, useRef } from "react";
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

/** Escape does what a tap beside the open menu or cart does. */
const useCloseOnEscape = ({ show, isDisabled, onClick }: BackdropConfig) => {
  // Reads the latest `onClick` at the time of the key press, so the effect needn't register its
  // listener again when only the handler changes.
  const close = useEffectEvent(() => onClick?.());
  const isClosable = show && !isDisabled;
  useEffect(() => {
    if (!isClosable) return undefined;
    const closeOnEscape = ({ key, target }: KeyboardEvent) => {
      // A modal over it closes alone.
      if (key === "Escape" && !(target as Element).closest("ion-modal, ion-alert")) close();
    };
    document.addEventListener("keydown", closeOnEscape);
    return () => document.removeEventListener("keydown", closeOnEscape);
  }, [isClosable]);
};

/** Modals can lie over each other: the page shows notifications again when the last one closes. */
const countOpenModals = (openModals: number, isEnabled: boolean) =>
  openModals + (isEnabled ? -1 : 1);

/** The contexts that the shell shares with the pages' footers. */
export const ShellContexts = (props: ShellContextsProps) => {
  const { backdropConfig, setBackdropConfig, children } = props;
  const { isMoreMenuOpen, setIsMoreMenuOpen, isTabBarVisible } = props;
  // The dispatch function doubles as the setter: false adds one, true takes one away. Two modals
  // opening count 0, 1, 2; closing one leaves 1, so notifications stay off until the second
  // closes. Each false therefore needs exactly one true.
  const [openModals, setIsNotificationListEnabled] = useReducer(countOpenModals, 0);
  const isNotificationListEnabled = openModals === 0;
  // A ref changes at once, so a second key press is stopped even before the next render.
  const isActionRunning = useRef(false);
  useCloseOnEscape(backdropConfig);
  const backdrop = useMemo(
    () => ({ backdropConfig, setBackdropConfig }),
    [backdropConfig, setBackdropConfig],
  );
  const footer = useMemo(() => {
    const runBlocking = async (action?: () => unknown) => {
      // The backdrop blocks taps, but no keys: holding Enter down would pay twice.
      if (isActionRunning.current) return;
      // This has to come before the blocking backdrop is set: the setter from `TabRoutes` also
      // resets the backdrop to hidden and would lift the block.
      setIsMoreMenuOpen(false);
      if (!action) return;
      isActionRunning.current = true;
      setBackdropConfig(blockingBackdrop);
      try {
        await action();
      } catch (error) {
        // The error ends here: whoever awaits the proceed handler sees it resolve after a failure
        // too.
        mobileCoreLogger.error("Failed to proceed", error);
      } finally {
        // Runs after success and failure alike, otherwise the page would stay blocked and later
        // presses would be ignored.
        isActionRunning.current = false;
        setBackdropConfig(hiddenBackdrop);
      }
    };
    return {
      isMoreMenuOpen,
      isTabBarVisible,
      isNotificationListEnabled,
      setIsNotificationListEnabled,
      onNavBarProceedButtonClicked: runBlocking,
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
