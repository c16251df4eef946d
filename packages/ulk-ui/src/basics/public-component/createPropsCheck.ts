import { compareShallow } from "mobx";
import { logger } from "ulk-domain/logger";
import type { SchemaCheck } from "ulk-domain/validation";
import { runAfterFirstPage } from "../../frame/prefetch.ts";

/**
 * Returns a function that logs invalid props of one mounted component. It runs before the component
 * renders, as they may be why it fails, but lets an app's first page render first. The same warnings
 * are logged only once, as the log is small.
 */
export const createPropsCheck = (schema: SchemaCheck, name: string) => {
  let checked: object | undefined;
  let loggedText = "";

  const check = (props: object) => {
    const warnings: string[] = [];
    if (!schema(props, (message) => void warnings.push(message), name))
      warnings.push(`Some properties for ${name} are invalid. See the log for more details.`);
    const text = warnings.join("\n");
    if (text !== loggedText) for (const warning of warnings) logger.warn(warning);
    loggedText = text;
  };

  return (props: object) => {
    if (checked && compareShallow(checked, props)) return;
    checked = props;
    runAfterFirstPage(() => check(props));
  };
};
