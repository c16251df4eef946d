const loads = new Map<string, Promise<void>>();

const load = (url: string, callbackName: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement("script");
    Object.assign(window, { [callbackName]: resolve });
    script.addEventListener("error", () => {
      script.remove();
      reject(new Error(`Cannot load the script ${url.split("?")[0]}.`));
    });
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
