const toPercentCode = (character: string) =>
  `%${character.charCodeAt(0).toString(16).padStart(2, "0")}`;

/** The address of a picture for css, where it can't end the value that it stands in. */
export const toCssUrl = (address: string) =>
  `url('${address.replaceAll(/['"\\\n\r\f]/g, toPercentCode)}')`;
