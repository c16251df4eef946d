/*
 * Maps each slot to its standard component: the two buttons are imported with this module, while
 * the modals and the input load their code when they are first rendered.
 */
import { ButtonUi } from "../basics/button/ButtonUi.tsx";
import { ShowtimeButtonUi } from "../browsing/showtimes/ShowtimeButtonUi.tsx";
import { lazyComponent } from "./lazyComponent.tsx";
import type { UlkSubcomponents } from "./useUlkSubcomponents.ts";

/**
 * One constant for two slots, so they share the loaded code: once either has been rendered, the
 * other is there at once.
 */
const Modal = lazyComponent(async () => (await import("../basics/modal/ModalUi.tsx")).ModalUi);

/** What fills the slots of an app that has no look of its own for them. */
export const defaultUlkSubcomponents: UlkSubcomponents = {
  Button: ButtonUi,
  Modal,
  FilmTrailerModal: Modal,
  ConfirmationModal: lazyComponent(
    async () => (await import("../basics/modal/ConfirmationModalUi.tsx")).ConfirmationModalUi,
  ),
  TextInputModal: lazyComponent(
    async () => (await import("../forms/text-input-modal/TextInputModalUi.tsx")).TextInputModalUi,
  ),
  Input: lazyComponent(async () => (await import("../forms/input/InputUi.tsx")).InputUi),
  ShowtimeButton: ShowtimeButtonUi,
};
