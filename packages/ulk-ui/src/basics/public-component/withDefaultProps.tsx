/*
 * Wraps a component so that each render first merges the given props into the defaults, then has
 * the result checked, then draws the component with it. The check gets the merged props, so
 * defaults are checked too.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { ComponentType } from "react";
import { createPropsCheck } from "./createPropsCheck.ts";
import type { LateSchema } from "./createPropsCheck.ts";
import { createPropsMerger } from "./createPropsMerger.ts";
import type { DefaultProps, GivenProps } from "./createPropsMerger.ts";
import type { SchemaOfProps } from "./SchemaOfProps.ts";

/** Merges props into the defaults. Invalid ones are logged, but still used. */
export const withDefaultProps = <Props extends object, Defaults extends Partial<Props>, Checked>(
  Component: ComponentType<Props>,
  defaults: DefaultProps<Defaults>,
  schema: SchemaOfProps<Props, Checked> | LateSchema<SchemaOfProps<Props, Checked>>,
  name: string,
) => {
  const WithDefaultProps = (given: GivenProps<Props, Defaults>) => {
    // React calls createPropsMerger once per mounted component and keeps the function it returns.
    // A new merger at each render would lose its cache and return new records.
    const [mergeProps] = useState(createPropsMerger);
    const [checkProps] = useState(() => createPropsCheck(schema, name));
    const props = mergeProps(given, defaults);
    checkProps(props);
    return <Component {...(props as Props)} />;
  };
  WithDefaultProps.displayName = name;
  // As an observer it renders again when an observable changes that a defaults function has read.
  return observer(WithDefaultProps);
};
