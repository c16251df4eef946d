import type { ComponentProps } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { NumberInput } from "./NumberInput.tsx";
import "./QuantityInput.css";

const css = cssBlock("wx-quantity-input");
const icons = { plusButtonIconName: "plus", minusButtonIconName: "minus" };

/** How many the guest takes, from none: then only the button to take one is shown. */
export const QuantityInput = (props: Omit<ComponentProps<typeof NumberInput>, "icons">) => (
  <NumberInput {...props} icons={icons} className={css.block({ empty: !props.value })} />
);
QuantityInput.displayName = "QuantityInput";
