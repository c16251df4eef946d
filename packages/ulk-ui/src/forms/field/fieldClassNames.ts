import { toKebabCase } from "ulk-domain/records";
import type { CssBlock } from "../../frame/cssBlock.ts";

/** The id of a control, too: "wx-sign-in__given-name-input". */
export const fieldInputClassName = (css: CssBlock, fieldName: string) =>
  css.element(`${toKebabCase(fieldName)}-input`);

/** The second block is that of a look which several forms share. */
export const fieldBlockClassName = (css: CssBlock, fieldName: string, sharedCss?: CssBlock) => {
  const modifiers = { [fieldName]: true };
  return css.block(modifiers, sharedCss?.block(modifiers));
};
