import { dateTokens } from "./dateTokens.ts";
import type { DateFormatToken } from "./dateTokens.ts";

/** A token, or literal text. */
type DateFormatPiece = { token: DateFormatToken } | { text: string };

const tokens = Object.keys(dateTokens).sort((a, b) => b.length - a.length);
/** A text in brackets, a token with all its letters, or any character. */
const piece = new RegExp(`\\[([^[]*)\\]|(${tokens.join("|")})|.`, "g");

const splitFormats = new Map<string, DateFormatPiece[]>();

/** Splits a format into tokens and texts. A bracket without its other half is dropped. */
export const splitDateFormat = (format: string) => {
  const known = splitFormats.get(format);
  if (known) return known;
  const pieces = [...format.matchAll(piece)].map(([whole, bracketed, token]): DateFormatPiece =>
    token
      ? { token: token as DateFormatToken }
      : { text: bracketed ?? (whole === "[" || whole === "]" ? "" : whole) },
  );
  splitFormats.set(format, pieces);
  return pieces;
};
