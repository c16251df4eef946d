/** A network may lose the styles, too, or send its sign-in page in place of them: that has no rules. */
const hasStyles = () => {
  const link = document.querySelector<HTMLLinkElement>("link[rel=stylesheet]");
  // None while developing.
  return !link || Boolean(link.sheet?.cssRules.length);
};

/** The page itself says that the app's code is lost, unless this runs in time. */
export const removeLostCode = () => {
  if (hasStyles()) document.getElementById("lost-code")?.remove();
};
