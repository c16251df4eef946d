import { action, compareStructural, observable, observableStruct } from "mobx";
import { logger } from "../logger/logger.ts";
import { deepMerge } from "../records/deepMerge.ts";
import type { DeepPartial } from "../records/deepMerge.ts";
import type { Configuration } from "./Configuration.ts";
import { configurationSchema } from "./configurationSchema.ts";
import { createDefaultConfiguration } from "./createDefaultConfiguration.ts";

/**
 * Each section of the settings is a plain record, replaced whole and only when its content changes:
 * nothing is drawn without need, and the host's functions aren't wrapped as in observable records.
 */
const data = observable.object(createDefaultConfiguration(), undefined, {
  defaultDecorator: observableStruct,
});

/** The settings of the cinema layer, those of the host over built-in ones. */
export const configurationSettings = {
  data: data as Readonly<Configuration>,

  /** Merges settings into the current ones. Invalid ones are logged and change nothing. */
  setConfig: action((settings: DeepPartial<Configuration>) => {
    const merged = deepMerge<Configuration>({ ...data }, settings);
    if (!configurationSchema(merged, logger.error, "Configuration store data"))
      throw new Error("Some configuration settings are invalid. See the log for more details.");
    Object.assign(data, merged);
  }),

  /** Whether all settings are the built-in ones: then the cinema layer hasn't started either. */
  isUnset: () => compareStructural({ ...data }, createDefaultConfiguration()),

  reset: action(() => void Object.assign(data, createDefaultConfiguration())),
};
