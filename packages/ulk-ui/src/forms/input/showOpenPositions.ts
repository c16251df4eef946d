import type { MaskitoOptions } from "@maskito/core";
import { maskitoWithPlaceholder } from "@maskito/kit";

/** As wide as a figure: what stands beside it keeps its place while the rest is typed. */
const openPosition = "\u2000";

/** Has a mask show, from the first sign on, what is still to be typed. */
export const showOpenPositions = (options: MaskitoOptions) => {
  const { mask, plugins = [], preprocessors = [], postprocessors = [] } = options;
  const emptyText = Array.isArray(mask)
    ? mask.map((sign) => (typeof sign === "string" ? sign : openPosition)).join("")
    : "";
  const placeholder = maskitoWithPlaceholder(emptyText);
  return {
    complete: (text: string) => text && text + emptyText.slice(text.length),
    options: {
      ...options,
      plugins: [...placeholder.plugins, ...plugins],
      preprocessors: [...placeholder.preprocessors, ...preprocessors],
      postprocessors: [
        ...postprocessors,
        ...placeholder.postprocessors,
        ({ value, selection }) => ({ selection, value: value === emptyText ? "" : value }),
      ],
    } satisfies MaskitoOptions,
  };
};
