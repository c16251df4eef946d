/*
 * Lets an app swap the basic building blocks of the components through a React context. A
 * component calls useUlkSubcomponents while it renders and draws what it finds there. The hook
 * throws without a provider, so callers get a full set and need no fallback.
 */
import { createContext, useContext } from "react";
import type { ComponentType } from "react";
import type { ButtonProps } from "../basics/button/ButtonProps.ts";
import type { ModalProps } from "../basics/modal/ModalProps.ts";
import type { ConfirmationModalProps } from "../basics/modal/ConfirmationModalProps.ts";
import type { ShowtimeButtonProps } from "../browsing/showtimes/ShowtimeButtonProps.ts";
import type { InputProps } from "../forms/input/InputProps.ts";
import type { TextInputModalProps } from "../forms/text-input-modal/TextInputModalProps.ts";

/** What an app can draw in its own way, everywhere at once. */
export interface UlkSubcomponents {
  Button: ComponentType<ButtonProps>;
  Modal: ComponentType<ModalProps>;
  /**
   * Takes the same props as Modal, so one component can serve for both, while an app can still
   * give trailers their own.
   */
  FilmTrailerModal: ComponentType<ModalProps>;
  ConfirmationModal: ComponentType<ConfirmationModalProps>;
  TextInputModal: ComponentType<TextInputModalProps>;
  Input: ComponentType<InputProps>;
  ShowtimeButton: ComponentType<ShowtimeButtonProps>;
}

export const UlkSubcomponentsContext = createContext<UlkSubcomponents | undefined>(undefined);

export const useUlkSubcomponents = () => {
  const subcomponents = useContext(UlkSubcomponentsContext);
  if (!subcomponents)
    throw new Error("useUlkSubcomponents must be used within an UlkContextComponent");
  return subcomponents;
};
