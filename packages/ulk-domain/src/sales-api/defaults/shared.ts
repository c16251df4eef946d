import type { TranslatableText } from "../contract/shared.ts";
import type { Defaults } from "./Defaults.ts";

export const text: Defaults<TranslatableText> = { text: "", translations: [] };
export const optionalText = () => text;

/** For what is only named. */
export const named = { name: text };

/** For people, whose names have parts. */
export const personal = { name: {} };
