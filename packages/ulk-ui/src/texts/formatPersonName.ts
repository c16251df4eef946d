import { hasAllPlaceholderValues, replacePlaceholders } from "./placeholders.ts";

/** A name from the server: any part may be missing. */
export interface NameParts {
  givenName?: string | null;
  middleName?: string | null;
  familyName?: string | null;
}

export interface PersonNameFormat {
  /** Templates by preference: the first one for which the name has all parts is used. */
  formats: readonly string[];
}

const initialOf = (name: string | null | undefined) => name?.charAt(0) || undefined;

/** Returns undefined when no format fits. */
export const formatPersonName = (name: NameParts, { formats }: PersonNameFormat) => {
  const parts: Record<string, string | null | undefined> = {
    ...name,
    givenInitial: initialOf(name.givenName),
    middleInitial: initialOf(name.middleName),
    familyInitial: initialOf(name.familyName),
  };
  const format = formats.find((one) => hasAllPlaceholderValues(one, parts));
  return format && replacePlaceholders(format, (part) => parts[part] ?? "");
};
