import DOMPurify from "dompurify";

/** What frames and links need beyond what is allowed by default. */
const options = {
  ADD_TAGS: ["iframe"],
  ADD_ATTR: ["allow", "allowfullscreen", "frameborder", "scrolling", "target"],
  // Otherwise styles at the beginning are lost.
  FORCE_BODY: true,
};

/** All that maps, videos and forms need, but not to replace the app, say with a false sign-in page. */
const frameRights = [
  "allow-forms",
  "allow-modals",
  "allow-popups",
  "allow-popups-to-escape-sandbox",
  "allow-presentation",
  "allow-same-origin",
  "allow-scripts",
].join(" ");

const purifier = DOMPurify(window);
purifier.addHook("afterSanitizeAttributes", (element) => {
  if (element.nodeName === "IFRAME") element.setAttribute("sandbox", frameRights);
});

/** Markup of the chain's content without scripts, as the page around it can act for the member. */
export const sanitizeMarkup = (markup: string) => purifier.sanitize(markup, options);
