import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { use, useEffect, useEffectEvent, useState } from "react";
import { OwnPageContext } from "../navigation/OwnPage.tsx";
import { useReloadAppWithError } from "./useReloadApp.ts";

export interface PageState {
  /** Why the page can't be shown, such as that its order is gone. */
  pageStateErrorMessage?: string;
  /** What the error's button does; by default it reloads the app. */
  onPageStateError?: () => void;
}

/** How long a page stays that has lost its order, in milliseconds. */
const timeToMoveOn = 1000;

/**
 * Leaves a page that can't be shown, and returns whether to draw nothing. Only the visible page is
 * judged: those below it lose their order too once it is paid. An order that ends on the visible
 * page was mostly cancelled or paid there, so the page gets the time to open the next one.
 */
export const useIsPageBroken = (props: PageState, isVisible: boolean) => {
  const { pageStateErrorMessage: message, onPageStateError } = props;
  const [hasBeenFine, setHasBeenFine] = useState(isVisible && !message);
  const isFine = isVisible && (hasBeenFine || !message);
  if (isFine !== hasBeenFine) setHasBeenFine(isFine);

  const { pathname, isOnTop } = use(OwnPageContext);
  const reloadWithError = useReloadAppWithError();
  const leave = useEffectEvent(() => {
    if (!isOnTop()) return;
    const text = `Page ${pathname} state error: ${message}`;
    if (!onPageStateError) {
      reloadWithError(text);
      return;
    }
    mobileCoreLogger.warn(text);
    onPageStateError();
  });
  useEffect(() => {
    if (!message || !isVisible) return undefined;
    const timer = setTimeout(leave, hasBeenFine ? timeToMoveOn : 0);
    return () => clearTimeout(timer);
  }, [message, isVisible, hasBeenFine]);
  return Boolean(message) && !isFine;
};
