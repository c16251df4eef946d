import { useUlkSubcomponents } from "./useUlkSubcomponents.ts";
import type { UlkSubcomponents } from "./useUlkSubcomponents.ts";

type PropsOf<Name extends keyof UlkSubcomponents> = Parameters<
  Extract<UlkSubcomponents[Name], (props: never) => unknown>
>[0];

/** Makes the component that draws whatever the app has put into a slot, with all its props. */
export const slot = <Name extends keyof UlkSubcomponents>(name: Name) => {
  const Slot = (props: PropsOf<Name>) => {
    const Component = useUlkSubcomponents()[name] as React.ComponentType<PropsOf<Name>>;
    return <Component {...props} />;
  };
  Slot.displayName = name as string;
  return Slot;
};
