/** A network may lose the styles, or send its sign-in page in place of them: that has no rules. */
const hasRules = ({ sheet }: HTMLLinkElement) => {
  try {
    return Boolean(sheet?.cssRules.length);
  } catch {
    // Safari counts a lost file as one of another origin.
    return false;
  }
};

/**
 * Waits for the app's styles, as Safari runs the code before they are there. Then it removes the message that something
 * is lost, which the page shows once nothing more is being loaded.
 */
export const loadStyles = () =>
  new Promise<void>((resolve) => {
    // None while developing.
    const link = document.querySelector<HTMLLinkElement>("link[rel=stylesheet]");
    const check = () => {
      if (link && !hasRules(link)) return;
      document.getElementById("lost-code")?.remove();
      resolve();
    };
    check();
    link?.addEventListener("load", check);
  });
