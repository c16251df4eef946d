import { slot } from "../../frame/slot.tsx";
import type { InputProps } from "./InputProps.ts";
import { InputUi } from "./InputUi.tsx";

/** Renders the app's own input, or the default one. */
export const Input = slot<InputProps>("Input", InputUi);
