import DOMPurify from "dompurify";

/** What frames and links need beyond what is allowed by default. */
const options = {
  ADD_TAGS: ["iframe"],
  ADD_ATTR: ["allow", "allowfullscreen", "frameborder", "scrolling", "target"],
  // Otherwise styles at the beginning are lost.
  FORCE_BODY: true,
};

/** Markup of the chain's content without scripts, as the page around it can act for the member. */
export const sanitizeMarkup = (markup: string) => DOMPurify.sanitize(markup, options);
