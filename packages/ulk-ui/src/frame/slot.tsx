import { createContext, useContext } from "react";
import type { ComponentType } from "react";

/** Components that an app can replace everywhere at once. */
type SlotName =
  | "Button"
  | "Modal"
  | "FilmTrailerModal"
  | "ConfirmationModal"
  | "TextInputModal"
  | "Input"
  | "ShowtimeButton";

export const UlkSubcomponentsContext = createContext<
  Partial<Record<SlotName, unknown>> | undefined
>(undefined);

const useUlkSubcomponents = () => {
  const subcomponents = useContext(UlkSubcomponentsContext);
  if (!subcomponents)
    throw new Error("useUlkSubcomponents must be used within an UlkContextComponent");
  return subcomponents;
};

/**
 * Creates a component that renders the app's component for a slot. Without a default of its own, the
 * slot has one in `defaultUlkSubcomponents`, whose code every app loads.
 */
export const slot = <Props extends object>(name: SlotName, Default?: ComponentType<Props>) => {
  const Slot = (props: Props) => {
    const Component = (useUlkSubcomponents()[name] ?? Default) as ComponentType<Props>;
    return <Component {...props} />;
  };
  Slot.displayName = name;
  return Slot;
};
