import { slot } from "../../frame/slot.tsx";

export const TextInputModal = slot("TextInputModal");
