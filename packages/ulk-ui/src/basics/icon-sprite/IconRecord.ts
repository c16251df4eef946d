export interface IconRecord {
  /** The name for `Icon`. */
  name: string;
  /** SVG markup. */
  content: string;
}

export const getSymbolId = ({ name }: IconRecord) => `wx-icon_${name}`;
