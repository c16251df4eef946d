import { useEffect, useState } from "react";
import type { ComponentType } from "react";
import { logger } from "ulk-domain/logger";

type LazyComponent<Props> = ComponentType<Props> & {
  /** Loads and runs the code, so that the component is there at once when it is needed. */
  prepare: () => Promise<void>;
};

/** Thrown by a component whose code couldn't be loaded, which is logged. */
export class LostCodeError extends Error {
  override readonly name = "LostCodeError";
  readonly loadAgain: () => Promise<void>;

  constructor(loadAgain: () => Promise<void>) {
    super("The code of a component is lost.");
    this.loadAgain = loadAgain;
  }
}

/** A closed modal isn't missed. */
const isClosed = (props: object) => "show" in props && !props.show;

/**
 * A component whose code is loaded when it is first rendered. React's `lazy` would leave the page empty
 * for a moment each time, even when the code has been loaded. Meanwhile the placeholder is shown, with
 * the same props. If the code is lost, the nearest `LostCodeBoundary` says so.
 */
export const lazyComponent = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Placeholder?: ComponentType<Props>,
  isOptional = false,
): LazyComponent<Props> => {
  let loaded: ComponentType<Props> | undefined;
  const prepare = async () => {
    loaded ??= await load();
  };

  const LazyComponent = (props: Props) => {
    const [, rerender] = useState(0);
    const [isLost, setIsLost] = useState(false);
    const Component = loaded;
    useEffect(() => {
      // The code may have come since this was drawn without it.
      if (Component) return;
      prepare().then(
        () => rerender(1),
        (error: unknown) => {
          logger.error("Cannot load a component.", error);
          setIsLost(true);
        },
      );
    }, [Component]);
    if (Component) return <Component {...props} />;
    if (isLost && !isOptional && !isClosed(props)) throw new LostCodeError(prepare);
    return Placeholder && <Placeholder {...props} />;
  };
  LazyComponent.displayName = "LazyComponent";
  return Object.assign(LazyComponent, { prepare });
};

/** A late component that a page can do without: if its code is lost, only the placeholder is drawn. */
export const optionalComponent = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Placeholder?: ComponentType<Props>,
) => lazyComponent(load, Placeholder, true);
