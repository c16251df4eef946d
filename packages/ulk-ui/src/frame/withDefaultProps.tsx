/*
 * Wraps a component so that callers may leave out props that have defaults: each render merges,
 * checks, then draws.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { ComponentType } from "react";
import type { SchemaCheck } from "ulk-domain/validation";
import { createPropsCheck } from "./createPropsCheck.ts";
import { createPropsMerger } from "./createPropsMerger.ts";
import type { DefaultProps, GivenProps } from "./createPropsMerger.ts";

/** Draws a component with the given props over its defaults. Bad props warn, and are drawn too. */
export const withDefaultProps = <Props extends object, Defaults extends Partial<Props>>(
  Component: ComponentType<Props>,
  defaults: DefaultProps<Defaults>,
  schema: SchemaCheck,
  name: string,
) => {
  const WithDefaultProps = (given: GivenProps<Props, Defaults>) => {
    // createPropsMerger goes in as the initializer, so React keeps one merger for each mounted
    // instance and not one for all.
    const [mergeProps] = useState(createPropsMerger);
    const [checkProps] = useState(() => createPropsCheck(schema, name));
    const props = mergeProps(given, defaults);
    // Runs after the merge, so the schema sees the defaults too. Its result isn't used: drawing
    // goes on.
    checkProps(props);
    return <Component {...(props as Props)} />;
  };
  WithDefaultProps.displayName = name;
  return observer(WithDefaultProps);
};
