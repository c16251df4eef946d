import type { ComponentType } from "react";
import { ComponentErrorBoundary } from "./ComponentErrorBoundary.tsx";
import type { DefaultProps, GivenProps } from "./createPropsMerger.ts";
import type { SchemaOfProps } from "./SchemaOfProps.ts";
import { withDefaultProps } from "./withDefaultProps.tsx";

/** Such as "WexelFilmListComponent", also in a build that shortens the names of functions. */
const publicName = (component: { displayName?: string }) => {
  if (!component.displayName) throw new Error("A public component needs a display name.");
  return `Wexel${component.displayName}Component`;
};

/**
 * Prepares a component for apps: adds default props, logs invalid ones, and shows a message instead of
 * the component if it fails.
 */
export const publicComponent = <Props extends object, Defaults extends Partial<Props>, Checked>(
  component: ComponentType<Props>,
  defaults: DefaultProps<Defaults>,
  schema: SchemaOfProps<Props, Checked>,
) => {
  const name = publicName(component);
  const WithDefaultProps = withDefaultProps(component, defaults, schema, name);
  const PublicComponent = (props: GivenProps<Props, Defaults>) => (
    <ComponentErrorBoundary>
      <WithDefaultProps {...props} />
    </ComponentErrorBoundary>
  );
  PublicComponent.displayName = name;
  return PublicComponent;
};
