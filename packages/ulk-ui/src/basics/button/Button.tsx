import { slot } from "../../frame/slot.tsx";

/** Every button of the library: drawn by the app's own, when it has one. */
export const Button = slot("Button");
