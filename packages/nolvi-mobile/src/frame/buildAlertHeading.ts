import type { AlertOptions } from "@ionic/core";
import { getHiddenWords } from "ulk-ui/texts";

/** One that an editor has emptied only names the alert. */
export const buildAlertHeading = (
  heading?: string,
): Pick<AlertOptions, "header" | "htmlAttributes"> => {
  const name = getHiddenWords(heading);
  return name ? { header: undefined, htmlAttributes: { "aria-label": name } } : { header: heading };
};
