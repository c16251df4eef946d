import type { MaskitoOptions, MaskitoPreprocessor } from "@maskito/core";
import { maskitoWithPlaceholder } from "@maskito/kit";

/** As wide as a digit, so that the other characters don't move while typing. */
const openPosition = "\u2000";

/** Text deleted before the end leaves a gap, so that correcting the day doesn't shift the year. */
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

/** Makes a mask show the missing positions as soon as something is typed. */
export const showOpenPositions = (options: MaskitoOptions) => {
  const { mask, plugins = [], preprocessors = [], postprocessors = [] } = options;
  const characters = Array.isArray(mask) ? mask : [];
  const emptyText = characters
    .map((one) => (typeof one === "string" ? one : openPosition))
    .join("");
  const placeholder = maskitoWithPlaceholder(emptyText);
  return {
    complete: (text: string) => text && text + emptyText.slice(text.length),
    options: {
      ...options,
      ...(emptyText && {
        overwriteMode: "replace",
        mask: characters.map((one) =>
          typeof one === "string" ? one : new RegExp(`${openPosition}|${one.source}`),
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
