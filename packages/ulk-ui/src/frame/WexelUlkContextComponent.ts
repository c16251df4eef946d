/*
 * Ties the shared context component to its defaults and to a check of its props. Each setting gets
 * a default value and a schema, and both sets go to `withDefaultProps` along with `UlkContext`.
 * The domain configuration and the children are checked too, but have no default here.
 */
import { configurationSchema } from "ulk-domain/configuration";
import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import { defaultUlkSubcomponents } from "./defaultUlkSubcomponents.ts";
import { childrenSchema, componentSlotSchema } from "./propChecks.ts";
import { defaultAccessibilityText } from "./settings/defaultAccessibilityText.ts";
import { defaultGlobalAssets } from "./settings/defaultGlobalAssets.ts";
import { defaultGlobalConfig } from "./settings/defaultGlobalConfig.ts";
import { defaultGlobalDisplayText } from "./settings/defaultGlobalDisplayText.ts";
import { defaultPlaceholderAssets } from "./settings/defaultPlaceholderAssets.ts";
import {
  accessibilityTextSchema,
  globalAssetsSchema,
  globalConfigSchema,
  globalDisplayTextSchema,
  placeholderAssetsSchema,
} from "./settings/globalSchemas.ts";
import { UlkContext } from "./UlkContext.tsx";
import type { UlkSubcomponents } from "./useUlkSubcomponents.ts";
import { withDefaultProps } from "./withDefaultProps.tsx";

const { any, isEqualTo, object, objectOf, optional } = validators;

/**
 * Spread into both shapes below, so a setting added here is checked with and without a domain
 * configuration. The slot check is given no slot names: only the cast ties it to
 * `UlkSubcomponents`.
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
 * Two shapes are accepted: a `domain` that fits its schema, or an undefined one, where
 * `excludeDomainConfig` may be true or left out.
 */
export const WexelUlkContextComponent = withDefaultProps(
  UlkContext,
  {
    accessibilityText: defaultAccessibilityText,
    assets: defaultGlobalAssets,
    config: defaultGlobalConfig,
    displayText: defaultGlobalDisplayText,
    placeholderAssets: defaultPlaceholderAssets,
    subcomponents: defaultUlkSubcomponents,
  },
  any([
    object({ ...shared, domain: configurationSchema }),
    object({
      ...shared,
      domain: isEqualTo(undefined),
      excludeDomainConfig: optional(isEqualTo(true)),
    }),
  ]),
  "WexelUlkContextComponent",
);
