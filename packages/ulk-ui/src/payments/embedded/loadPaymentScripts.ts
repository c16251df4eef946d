const loads = new Map<string, Promise<void>>();

const load = (url: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement("script");
    script.addEventListener("load", () => resolve());
    script.addEventListener("error", () => {
      script.remove();
      loads.delete(url);
      reject(new Error(`Cannot load the script ${url.split("?")[0]}.`));
    });
    // In the order of the list: connectors build on their provider's SDK.
    script.async = false;
    script.src = url;
    document.head.append(script);
  });

/** Adds a payment provider's scripts to the page, each once. A failed one is loaded again next time. */
export const loadPaymentScripts = async (urls: readonly string[]) => {
  await Promise.all(
    urls.map((url) => {
      const running = loads.get(url) ?? load(url);
      loads.set(url, running);
      return running;
    }),
  );
};
