import { compareShallow } from "mobx";
import { logger } from "ulk-domain/logger";
import type { SchemaCheck } from "ulk-domain/validation";
import { runAfterFirstPage } from "../../frame/prefetch.ts";

/**
 * Makes a function that warns of props that fail their schema, for one component on the page. It does
 * so before the component is drawn with them: they may be why it fails. Only the first page comes before
 * its warnings. The same ones come once, however often it is drawn, as each goes into a log that holds
 * little.
 */
export const createPropsCheck = (schema: SchemaCheck, name: string) => {
  let checked: object | undefined;
  let written = "";

  const check = (props: object) => {
    const warnings: string[] = [];
    if (!schema(props, (message) => void warnings.push(message), name))
      warnings.push(`Some properties for ${name} are invalid. See the log for more details.`);
    const text = warnings.join("\n");
    if (text !== written) for (const warning of warnings) logger.warn(warning);
    written = text;
  };

  return (props: object) => {
    if (checked && compareShallow(checked, props)) return;
    checked = props;
    runAfterFirstPage(() => check(props));
  };
};
