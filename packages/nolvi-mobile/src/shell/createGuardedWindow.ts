import {
  beginTransition,
  getIsTransitionAnimationCompleted,
} from "../navigation/useIsTransitionAnimationCompleted.ts";
import { isPageCovered } from "../frame/overlays.ts";

const isPageBusy = () => !getIsTransitionAnimationCompleted() || isPageCovered();

/**
 * A window for the router that ignores the browser's back button during a page transition. While something
 * lies over the page, the button does what the phone's own does: it closes that.
 */
export const createGuardedWindow = (): Window => {
  const { history, location } = window;
  const getPosition = (): number => history.state?.idx ?? 0;
  let position = getPosition();
  /** Undefined until the app's first address is written, which has no transition. */
  let pathname: string | undefined;
  let [isReverting, isOwnStep] = [false, false];
  let handler: EventListener | undefined;

  const noteAddress = () => {
    position = getPosition();
    const previous = pathname;
    ({ pathname } = location);
    if (previous !== undefined && previous !== pathname) beginTransition();
  };
  const write =
    (method: "pushState" | "replaceState") =>
    (...args: Parameters<History["pushState"]>) => {
      history[method](...args);
      noteAddress();
    };

  window.addEventListener("popstate", (event) => {
    if (isReverting) {
      isReverting = false;
    } else if (!isOwnStep && getPosition() !== position && isPageBusy()) {
      isReverting = true;
      history.go(position - getPosition());
      if (getIsTransitionAnimationCompleted()) document.dispatchEvent(new Event("backbutton"));
    } else {
      isOwnStep = false;
      noteAddress();
      handler?.(event);
    }
  });

  return {
    location,
    history: {
      get state() {
        return history.state;
      },
      go: (steps: number) => {
        isOwnStep = true;
        beginTransition();
        history.go(steps);
      },
      pushState: write("pushState"),
      replaceState: write("replaceState"),
    },
    addEventListener: (_type: string, listener: EventListener) => void (handler = listener),
    removeEventListener: () => void (handler = undefined),
  } as unknown as Window;
};
