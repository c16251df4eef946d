import { cssBlock } from "../../frame/cssBlock.ts";
import type { InputProps } from "./InputProps.ts";
import "./Input.css";

const wrapperCss = cssBlock("wx-input-wrapper");
const css = cssBlock("wx-input");

/** Looks like the empty input while the code of that is being loaded, so that no form opens without fields. */
export const InputPlace = ({ children, className }: InputProps) => (
  <span className={wrapperCss.block()}>
    {children}
    <span className={css.block({}, className)} />
  </span>
);
InputPlace.displayName = "InputPlace";
