import { slot } from "../../frame/slot.tsx";

export const ConfirmationModal = slot("ConfirmationModal");
