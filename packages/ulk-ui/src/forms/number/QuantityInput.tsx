import type { ComponentProps } from "react";
import { NumberInput } from "./NumberInput.tsx";
import "./QuantityInput.css";

const icons = { plusButtonIconName: "plus", minusButtonIconName: "minus" };

/** How many the guest takes, from none: then only the button to take one is shown. */
export const QuantityInput = (props: Omit<ComponentProps<typeof NumberInput>, "icons">) => (
  <NumberInput {...props} icons={icons} className="wx-quantity-input" />
);
QuantityInput.displayName = "QuantityInput";
