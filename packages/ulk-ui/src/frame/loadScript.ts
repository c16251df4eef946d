const loads = new Map<string, Promise<void>>();
/** In milliseconds. A script whose own scripts fail to load never calls back. */
const timeout = 30_000;

const load = (url: string, callbackName: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement("script");
    const fail = () => {
      script.remove();
      reject(new Error(`Cannot load the script ${url.split("?")[0]}.`));
    };
    const timer = setTimeout(fail, timeout);
    const end = () => {
      clearTimeout(timer);
      // Also after the timeout, for the next caller: a second copy of the script might not call back.
      loads.set(url, Promise.resolve());
      resolve();
    };
    Object.assign(window, { [callbackName]: end });
    script.addEventListener("error", fail);
    script.async = true;
    script.src = url;
    document.head.append(script);
  });

/**
 * Adds a service's script to the page, and resolves when it has called its global callback. All callers
 * share one load, as the callback has one name. A failed load can be retried.
 */
export const loadScript = (url: string, callbackName: string) => {
  const running = loads.get(url);
  if (running) return running;
  const started = load(url, callbackName).catch((error: unknown) => {
    loads.delete(url);
    throw error;
  });
  loads.set(url, started);
  return started;
};
