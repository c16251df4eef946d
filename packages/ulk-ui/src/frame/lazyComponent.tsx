import { useEffect, useState } from "react";
import type { ComponentType } from "react";

/**
 * A component whose code runs when it is first drawn. React's own `lazy` would leave a page empty for a
 * moment each time, even when the code is there.
 */
export const lazyComponent = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> => {
  let loaded: ComponentType<Props> | undefined;
  const fetch = async () => {
    loaded ??= await load();
  };

  const LazyComponent = (props: Props) => {
    const [, drawAgain] = useState(0);
    useEffect(() => {
      if (loaded) return;
      fetch().then(
        () => drawAgain(1),
        (error: unknown) =>
          drawAgain(() => {
            throw error;
          }),
      );
    }, []);
    const Component = loaded;
    return Component && <Component {...props} />;
  };
  LazyComponent.displayName = "LazyComponent";
  return LazyComponent;
};
