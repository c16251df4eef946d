/*
 * Offers the modal as a slot whose default UI comes from a dynamic import, apart from the code
 * that uses it.
 */
import { lazyComponent } from "../../frame/lazyComponent.tsx";
import { slot } from "../../frame/slot.tsx";
import type { TextInputModalProps } from "./TextInputModalProps.ts";

const TextInputModalUi = lazyComponent(
  async () => (await import("./TextInputModalUi.tsx")).TextInputModalUi,
);

export const TextInputModal = slot<TextInputModalProps>("TextInputModal", TextInputModalUi);
