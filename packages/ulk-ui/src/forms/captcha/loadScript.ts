const loads = new Map<string, Promise<void>>();
/** In milliseconds. A script that loads others never calls when those are lost. */
const longestLoad = 30_000;

const load = (url: string, callbackName: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement("script");
    const fail = () => {
      script.remove();
      reject(new Error(`Cannot load the script ${url.split("?")[0]}.`));
    };
    const timer = setTimeout(fail, longestLoad);
    const end = () => {
      clearTimeout(timer);
      // Late, it is good for the next who asks: a second copy of the script might not call again.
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
 * Adds a script of another service to the page, and resolves when it has called its global callback.
 * Everybody shares one load, as the callback has one name. A failed load isn't kept: the next one may
 * do better.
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
