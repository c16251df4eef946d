import { compareShallow } from "mobx";
import { logger } from "ulk-domain/logger";
import type { SchemaCheck } from "ulk-domain/validation";
import { runAfterFirstPage } from "../../frame/prefetch.ts";

/** One whose code is loaded when there are props to check. */
export interface LateSchema<Schema> {
  load: () => Promise<Schema>;
}

/**
 * Returns a function that logs invalid props of one mounted component. It runs before the component
 * renders, as they may be why it fails, but lets an app's first page render first. The same warnings
 * are logged only once, as the log is small.
 */
export const createPropsCheck = (schema: SchemaCheck | LateSchema<SchemaCheck>, name: string) => {
  let checked: object | undefined;
  let loggedText = "";

  const check = (isValid: SchemaCheck, props: object) => {
    const warnings: string[] = [];
    if (!isValid(props, (message) => void warnings.push(message), name))
      warnings.push(`Some properties for ${name} are invalid. See the log for more details.`);
    const text = warnings.join("\n");
    if (text !== loggedText) for (const warning of warnings) logger.warn(warning);
    loggedText = text;
  };

  return (props: object) => {
    if (checked && compareShallow(checked, props)) return;
    checked = props;
    runAfterFirstPage(() => {
      if (typeof schema === "function") check(schema, props);
      else
        schema.load().then(
          (loaded) => check(loaded, props),
          () => {}, // The app works without this check.
        );
    });
  };
};
