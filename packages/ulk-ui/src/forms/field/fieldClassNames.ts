import { toKebabCase } from "ulk-domain/records";
import type { CssBlock } from "../../frame/cssBlock.ts";

/** Also the control's id, such as "wx-sign-in__given-name-input". */
export const fieldInputClassName = (css: CssBlock, fieldName: string) =>
  css.element(`${toKebabCase(fieldName)}-input`);

/** `sharedCss` is for a style that several forms share. */
export const fieldBlockClassName = (css: CssBlock, fieldName: string, sharedCss?: CssBlock) => {
  const modifiers = { [fieldName]: true };
  return css.block(modifiers, sharedCss?.block(modifiers));
};
