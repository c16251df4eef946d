import { useEffect, useState } from "react";
import type { ComponentType } from "react";

type LazyComponent<Props> = ComponentType<Props> & {
  /** Loads and runs the code, so that the component is there at once when it is needed. */
  prepare: () => Promise<void>;
};

/**
 * A component whose code is loaded when it is first rendered. React's `lazy` would leave the page empty
 * for a moment each time, even when the code has been loaded. Meanwhile the placeholder is shown.
 */
export const lazyComponent = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Placeholder?: ComponentType,
): LazyComponent<Props> => {
  let loaded: ComponentType<Props> | undefined;
  const prepare = async () => {
    loaded ??= await load();
  };

  const LazyComponent = (props: Props) => {
    const [, rerender] = useState(0);
    useEffect(() => {
      if (loaded) return;
      prepare().then(
        () => rerender(1),
        (error: unknown) =>
          rerender(() => {
            throw error;
          }),
      );
    }, []);
    const Component = loaded;
    if (Component) return <Component {...props} />;
    return Placeholder && <Placeholder />;
  };
  LazyComponent.displayName = "LazyComponent";
  return Object.assign(LazyComponent, { prepare });
};
