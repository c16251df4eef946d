import type { MaskitoOptions, MaskitoPreprocessor } from "@maskito/core";
import { maskitoWithPlaceholder } from "@maskito/kit";

/** As wide as a figure: what stands beside it keeps its place while the rest is typed. */
const openPosition = "\u2000";

/** What is deleted before the end leaves its place open, so that a wrong day doesn't cost the year. */
const keepPositions =
  (emptyText: string): MaskitoPreprocessor =>
  ({ elementState, data }, action) => {
    const { value, selection } = elementState;
    const [from, to] = selection;
    if (action === "validation" || from === to || to >= value.length) return { elementState, data };
    const opened = value.slice(0, from) + emptyText.slice(from, to) + value.slice(to);
    const caret = action === "deleteForward" && opened === value ? to : from;
    return { elementState: { value: opened, selection: [caret, caret] }, data };
  };

/** Has a mask show, from the first sign on, what is still to be typed. */
export const showOpenPositions = (options: MaskitoOptions) => {
  const { mask, plugins = [], preprocessors = [], postprocessors = [] } = options;
  const signs = Array.isArray(mask) ? mask : [];
  const emptyText = signs.map((sign) => (typeof sign === "string" ? sign : openPosition)).join("");
  const placeholder = maskitoWithPlaceholder(emptyText);
  return {
    complete: (text: string) => text && text + emptyText.slice(text.length),
    options: {
      ...options,
      ...(emptyText && {
        overwriteMode: "replace",
        mask: signs.map((sign) =>
          typeof sign === "string" ? sign : new RegExp(`${openPosition}|${sign.source}`),
        ),
      }),
      plugins: [...placeholder.plugins, ...plugins],
      preprocessors: [...placeholder.preprocessors, keepPositions(emptyText), ...preprocessors],
      postprocessors: [
        ...postprocessors,
        ...placeholder.postprocessors,
        ({ value, selection }) => ({ selection, value: value === emptyText ? "" : value }),
      ],
    } satisfies MaskitoOptions,
  };
};
