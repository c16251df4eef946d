import { slot } from "../../frame/slot.tsx";

/** Every text control of one line: drawn by the app's own, when it has one. */
export const Input = slot("Input");
