import { action, compareStructural, observable, observableStruct } from "mobx";
import { logger } from "../logger/logger.ts";
import { deepMerge } from "../records/deepMerge.ts";
import type { DeepPartial } from "../records/deepMerge.ts";
import type { Configuration } from "./Configuration.ts";
import { configurationSchema } from "./configurationSchema.ts";
import { createDefaultConfiguration } from "./createDefaultConfiguration.ts";

/**
 * Each subject of the settings is a plain record, replaced whole and only when its content changes.
 * So nobody is woken for nothing, and functions stay the host's own: observable records wrap them.
 */
const data = observable.object(createDefaultConfiguration(), undefined, {
  defaultDecorator: observableStruct,
});

/** The settings of the cinema layer, those of the host over built-in ones. */
export const configurationSettings = {
  data: data as Readonly<Configuration>,

  /** Lays settings over the current ones. Bad ones are logged, and then nothing changes. */
  setConfig: action((settings: DeepPartial<Configuration>) => {
    const merged = deepMerge<Configuration>({ ...data }, settings);
    if (!configurationSchema(merged, logger.error, "Configuration store data"))
      throw new Error("Some configuration settings are invalid. See the log for more details.");
    Object.assign(data, merged);
  }),

  /** Whether nobody has set anything: then the cinema layer hasn't been started either. */
  isUnset: () => compareStructural({ ...data }, createDefaultConfiguration()),

  reset: action(() => void Object.assign(data, createDefaultConfiguration())),
};
