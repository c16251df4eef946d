import { ButtonUi } from "../basics/button/ButtonUi.tsx";
import { ConfirmationModalUi } from "../basics/modal/ConfirmationModalUi.tsx";
import { ModalUi } from "../basics/modal/ModalUi.tsx";
import { ShowtimeButtonUi } from "../browsing/showtimes/ShowtimeButtonUi.tsx";
import { InputUi } from "../forms/input/InputUi.tsx";
import { TextInputModalUi } from "../forms/text-input-modal/TextInputModalUi.tsx";
import type { UlkSubcomponents } from "./useUlkSubcomponents.ts";

/** What fills the slots of an app that has no look of its own for them. */
export const defaultUlkSubcomponents: UlkSubcomponents = {
  Button: ButtonUi,
  Modal: ModalUi,
  FilmTrailerModal: ModalUi,
  ConfirmationModal: ConfirmationModalUi,
  TextInputModal: TextInputModalUi,
  Input: InputUi,
  ShowtimeButton: ShowtimeButtonUi,
};
