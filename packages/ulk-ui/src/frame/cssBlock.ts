import { toKebabCase } from "ulk-domain/records";

/** True adds the name, a text or number adds name and value, anything else adds nothing. */
type CssModifiers = Record<string, boolean | string | number | null | undefined>;

const modify = (name: string, modifiers: CssModifiers = {}) =>
  Object.entries(modifiers).flatMap(([modifier, value]) => {
    if (value === true) return `${name}--${toKebabCase(modifier)}`;
    return value ? `${name}--${toKebabCase(modifier)}-${toKebabCase(String(value))}` : [];
  });

const join = (name: string, modifiers?: CssModifiers, className?: string) =>
  [name, ...modify(name, modifiers), ...(className ? [className] : [])].join(" ");

/**
 * Builds the CSS class names of a component:
 *
 *     const css = cssBlock("wx-seat");
 *     css.block({ selected: true }, className); // "wx-seat wx-seat--selected …"
 *     css.element("label", { size: "Large" }); // "wx-seat__label wx-seat__label--size-large"
 */
export const cssBlock = (name: string) => ({
  block: (modifiers?: CssModifiers, className?: string) => join(name, modifiers, className),
  element: (element: string, modifiers?: CssModifiers, className?: string) =>
    join(`${name}__${element}`, modifiers, className),
});
export type CssBlock = ReturnType<typeof cssBlock>;
