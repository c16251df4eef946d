import { logger } from "../logger/logger.ts";
import type { DeepPartial } from "../records/deepMerge.ts";
import { isPlainObject } from "../records/objects.ts";
import type { Configuration } from "./Configuration.ts";
import { configurationSchema } from "./configurationSchema.ts";

const isValid = (settings: object) =>
  configurationSchema(settings, logger.warn, "Left out of the settings:");

/**
 * Settings that somebody has typed, without the invalid ones, which keep their defaults: the cinema layer refuses to
 * start with a single one of them, such as at most 0 seats in an order.
 */
export const dropInvalidSettings = (settings: DeepPartial<Configuration>) =>
  Object.fromEntries(
    Object.entries(settings).flatMap(([section, value]) => {
      if (!isPlainObject(value)) return isValid({ [section]: value }) ? [[section, value]] : [];
      const fields = Object.entries(value);
      const valid = fields.filter(([name, field]) => isValid({ [section]: { [name]: field } }));
      return [[section, valid.length < fields.length ? Object.fromEntries(valid) : value]];
    }),
  ) as DeepPartial<Configuration>;
