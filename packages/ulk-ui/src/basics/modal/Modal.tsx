import { slot } from "../../frame/slot.tsx";

export const Modal = slot("Modal");
