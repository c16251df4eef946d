import { createContext, useContext } from "react";
import type { ComponentType } from "react";

/** Components that an app can replace everywhere at once. */
export type SlotName =
  | "Button"
  | "Modal"
  | "FilmTrailerModal"
  | "ConfirmationModal"
  | "TextInputModal"
  | "Input"
  | "ShowtimeButton";

export const UlkSubcomponentsContext = createContext<Record<SlotName, unknown> | undefined>(
  undefined,
);

export const useUlkSubcomponents = () => {
  const subcomponents = useContext(UlkSubcomponentsContext);
  if (!subcomponents)
    throw new Error("useUlkSubcomponents must be used within an UlkContextComponent");
  return subcomponents;
};

/** Creates a component that renders the app's component for a slot. */
export const slot = <Props extends object>(name: SlotName) => {
  const Slot = (props: Props) => {
    const Component = useUlkSubcomponents()[name] as ComponentType<Props>;
    return <Component {...props} />;
  };
  Slot.displayName = name;
  return Slot;
};
