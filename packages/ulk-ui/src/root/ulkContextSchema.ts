/*
 * Checks the props of the root provider, which come either with the settings of the cinema layer
 * in `domain` or without them.
 */
import { configurationSchema } from "ulk-domain/configuration";
import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import { childrenSchema, componentSlotSchema } from "../frame/propChecks.ts";
import {
  accessibilityTextSchema,
  globalAssetsSchema,
  globalConfigSchema,
  globalDisplayTextSchema,
  placeholderAssetsSchema,
} from "../frame/settings/globalSchemas.ts";
import type { UlkSubcomponents } from "./UlkSubcomponents.ts";

const { any, isEqualTo, object, objectOf, optional } = validators;

/**
 * The check is the same for every slot and doesn't know their names, so the type is supplied by
 * the cast.
 */
const shared = {
  accessibilityText: accessibilityTextSchema,
  assets: globalAssetsSchema,
  config: globalConfigSchema,
  displayText: globalDisplayTextSchema,
  placeholderAssets: placeholderAssetsSchema,
  subcomponents: objectOf(componentSlotSchema) as SchemaCheck as SchemaCheck<UlkSubcomponents>,
  children: childrenSchema,
};

/**
 * Props with `excludeDomainConfig: true` and no `domain` match the second form.
 */
export const ulkContextSchema = any([
  object({ ...shared, domain: configurationSchema }),
  object({
    ...shared,
    domain: isEqualTo(undefined),
    excludeDomainConfig: optional(isEqualTo(true)),
  }),
]);
