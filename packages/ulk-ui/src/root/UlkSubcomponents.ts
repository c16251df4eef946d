import type { ComponentType } from "react";
import type { ButtonProps } from "../basics/button/Button.tsx";
import { ButtonUi } from "../basics/button/ButtonUi.tsx";
import type { ConfirmationModalProps } from "../basics/modal/ConfirmationModal.tsx";
import type { ModalProps } from "../basics/modal/Modal.tsx";
import type { ShowtimeButtonProps } from "../browsing/showtimes/button/ShowtimeButtonUi.tsx";
import type { InputProps } from "../forms/input/InputProps.ts";
import type { TextInputModalProps } from "../forms/text-input-modal/TextInputModalProps.ts";
import { lazyComponent } from "../frame/lazyComponent.tsx";

export interface UlkSubcomponents {
  Button: ComponentType<ButtonProps>;
  Modal: ComponentType<ModalProps>;
  FilmTrailerModal: ComponentType<ModalProps>;
  ConfirmationModal: ComponentType<ConfirmationModalProps>;
  /** Its default comes with the forms, as that of the input does. */
  TextInputModal?: ComponentType<TextInputModalProps>;
  Input?: ComponentType<InputProps>;
  /** Its default comes with the pages that have showtimes. */
  ShowtimeButton?: ComponentType<ShowtimeButtonProps>;
}

const Modal = lazyComponent(async () => (await import("../basics/modal/ModalUi.tsx")).ModalUi);

/** For slots that the app doesn't replace. */
export const defaultUlkSubcomponents: UlkSubcomponents = {
  Button: ButtonUi,
  Modal,
  FilmTrailerModal: Modal,
  ConfirmationModal: lazyComponent(
    async () => (await import("../basics/modal/ConfirmationModalUi.tsx")).ConfirmationModalUi,
  ),
};
