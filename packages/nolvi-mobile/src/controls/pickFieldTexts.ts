import { toCamelCase } from "ulk-domain/records";

/** The chain's texts for a field of a form, as props. Without any the field has its own. */
export const pickFieldTexts = (formTexts: object | undefined, fieldName: string) => {
  const texts = new Map<string, object>(Object.entries(formTexts ?? {}));
  const displayText = texts.get(toCamelCase(fieldName));
  return displayText && { displayText };
};
