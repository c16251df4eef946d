import { useEffect, useState } from "react";
import type { ComponentType } from "react";
import { addToPrefetch } from "./prefetch.ts";

/**
 * A component whose code is loaded when it is first rendered. A substitute can be drawn meanwhile; it then
 * stays in its place, as the guest may have the focus on it. React's `lazy` would leave the page empty for
 * a moment each time, even when the code has been loaded.
 */
export const lazyComponent = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Substitute?: ComponentType<Props>,
): ComponentType<Props> => {
  let loaded: ComponentType<Props> | undefined;
  const fetch = async () => {
    loaded ??= await load();
  };

  if (Substitute) addToPrefetch(fetch);

  const LazyComponent = (props: Props) => {
    const [, rerender] = useState(0);
    const [substitute] = useState(() => (loaded ? undefined : Substitute));
    useEffect(() => {
      if (loaded) return;
      fetch().then(
        () => rerender(1),
        (error: unknown) => {
          if (Substitute) return;
          rerender(() => {
            throw error;
          });
        },
      );
    }, []);
    const Component = substitute ?? loaded;
    return Component && <Component {...props} />;
  };
  LazyComponent.displayName = "LazyComponent";
  return LazyComponent;
};
