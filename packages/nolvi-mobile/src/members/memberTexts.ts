/**
 * The chain's texts for a form or list, without those of its fields. A text that the chain leaves out is the
 * component's own: a failure, say, must not go without a word.
 */
export const pickOwnTexts = <Texts extends object>(
  texts: object | undefined,
  { displayText }: { displayText: Texts },
) =>
  Object.fromEntries(
    Object.entries(texts ?? {}).filter(([name, text]) => name in displayText && text !== undefined),
  ) as { [Name in keyof Texts]?: string };
