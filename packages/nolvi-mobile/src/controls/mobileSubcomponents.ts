/*
 * Maps the library's parts to the app's. The button is imported directly; the dialogs and the
 * input are loaded lazily.
 */
import { InputPlace } from "ulk-ui/forms";
import { addToPrefetch, lazyComponent } from "ulk-ui/frame";
import { MobileButton } from "./MobileButton.tsx";

/**
 * Stands outside of the map because its prepare function is also needed for prefetching.
 * InputPlace is given along with it, unlike for the dialogs.
 */
const Input = lazyComponent(async () => (await import("./Input.tsx")).Input, InputPlace);

// Nearly every page may open a form.
addToPrefetch(Input.prepare);

/** The app's own versions of the component library's parts. */
export const mobileSubcomponents = {
  Button: MobileButton,
  Modal: lazyComponent(async () => (await import("./MobileModal.tsx")).MobileModal),
  FilmTrailerModal: lazyComponent(
    async () => (await import("./MobileFilmTrailerModal.tsx")).MobileFilmTrailerModal,
  ),
  ConfirmationModal: lazyComponent(
    async () => (await import("./MobileConfirmationModal.tsx")).MobileConfirmationModal,
  ),
  TextInputModal: lazyComponent(
    async () => (await import("./MobileTextInputModal.tsx")).MobileTextInputModal,
  ),
  Input,
};
