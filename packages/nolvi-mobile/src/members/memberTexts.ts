import { pickKeysOf, toCamelCase } from "ulk-domain/records";

/**
 * The chain's texts for a form or list, without those of its fields. A text that the chain leaves out
 * stays empty: the component's own would be in the wrong tone.
 */
export const pickOwnTexts = <Texts extends object>(
  texts: object | undefined,
  { displayText }: { displayText: Texts },
) => pickKeysOf(texts ?? {}, displayText) as { [Name in keyof Texts]?: string };

/** The chain's texts for a field, as props. Without any the field has its own. */
export const pickFieldTexts = (texts: object | undefined, fieldName: string) => {
  const own = new Map<string, object>(Object.entries(texts ?? {})).get(toCamelCase(fieldName));
  return own && { displayText: own };
};
