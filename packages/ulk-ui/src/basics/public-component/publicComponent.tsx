import type { ComponentType } from "react";
import { ComponentErrorBoundary } from "./ComponentErrorBoundary.tsx";
import type { DefaultProps, GivenProps } from "./createPropsMerger.ts";
import type { SchemaOfProps } from "./SchemaOfProps.ts";
import { withDefaultProps } from "./withDefaultProps.tsx";

/** "WexelFilmListComponent", also in a build that shortens the names of functions. */
export const publicName = (component: { displayName?: string }) => {
  if (!component.displayName) throw new Error("A public component needs a display name.");
  return `Wexel${component.displayName}Component`;
};

/**
 * How a component is offered to apps: every prop has a default, wrong ones are logged by name, and a
 * component that fails leaves a message and the rest of the page.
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
