import { pickKeysOf } from "ulk-domain/records";

/**
 * The chain's texts for a form or list, without those of its fields. A text that the chain leaves out
 * stays empty: the component's own would be in the wrong tone.
 */
export const pickOwnTexts = <Texts extends object>(
  texts: object | undefined,
  { displayText }: { displayText: Texts },
) => pickKeysOf(texts ?? {}, displayText) as { [Name in keyof Texts]?: string };
