import DOMPurify from "dompurify";

/** What frames and links need beyond what is allowed by default. */
const options = {
  ADD_TAGS: ["iframe"],
  ADD_ATTR: ["allow", "allowfullscreen", "frameborder", "scrolling", "target"],
};

/** Markup of the chain's content without scripts, as the page around it can act for the member. */
export const sanitizeMarkup = (markup: string) => DOMPurify.sanitize(markup, options);
