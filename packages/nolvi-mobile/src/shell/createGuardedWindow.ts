/**
 * A window for the router that refuses to open a second page while the first still comes in: a double
 * tap opens one. Redirects pass. The time is in milliseconds.
 */
export const createGuardedWindow = (transitionTime = 300): Window => {
  const { history, location } = window;
  const getPosition = (): number => history.state?.idx ?? 0;
  let [until, position, isReverting] = [0, getPosition(), false];
  let handler: EventListener | undefined;

  const write =
    (method: "pushState" | "replaceState") =>
    (...args: Parameters<History["pushState"]>) => {
      const isPush = method === "pushState";
      const now = performance.now();
      if (isPush && now < until) return;
      // The first navigation of the app is a redirect, and refuses nothing that follows.
      if (isPush || until) until = now + transitionTime;
      history[method](...args);
      position = getPosition();
    };

  window.addEventListener("popstate", (event) => {
    if (isReverting) {
      isReverting = false;
    } else if (getPosition() !== position && performance.now() < until) {
      isReverting = true;
      history.go(position - getPosition());
    } else {
      [position, until] = [getPosition(), performance.now() + transitionTime];
      handler?.(event);
    }
  });

  return {
    location,
    history: {
      get state() {
        return history.state;
      },
      go: (steps: number) => history.go(steps),
      pushState: write("pushState"),
      replaceState: write("replaceState"),
    },
    addEventListener: (_type: string, listener: EventListener) => void (handler = listener),
    removeEventListener: () => void (handler = undefined),
  } as unknown as Window;
};
