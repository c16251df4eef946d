/*
 * Shows two numbers as a fraction, with an optional label before them. The format comes from the
 * configurable display texts, and the style only affects the class names.
 */
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import "./Counter.css";

export const CounterStyle = { Info: "Info", Warning: "Warning" } as const;
export type CounterStyle = keyof typeof CounterStyle;

interface CounterProps {
  numerator: number;
  denominator: number;
  /** Before the numbers. */
  label?: ReactNode;
  style?: CounterStyle;
}

const css = cssBlock("wx-counter");

/** Such as "2/3". */
export const Counter = ({ numerator, denominator, label, style }: CounterProps) => {
  const { i18n, displayText } = useUlkContext();
  // Just the pair 0 and 0 is hidden, as there is nothing to count. With 0 of 3 the counter is
  // still drawn.
  if (numerator === 0 && denominator === 0) return null;
  return (
    <div className={css.block({ style })}>
      <div className={css.element("wrapper")}>
        <div className={css.element("label")}>{label}</div>
        <div className={css.element("value")}>
          {i18n.template(displayText.numberCounterFormat, { numerator, denominator })}
        </div>
      </div>
    </div>
  );
};
Counter.displayName = "Counter";
