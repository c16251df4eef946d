import { configurationSchema } from "ulk-domain/configuration";
import { validators } from "ulk-domain/validation";
import type { SchemaCheck } from "ulk-domain/validation";
import { withDefaultProps } from "../basics/public-component/withDefaultProps.tsx";
import { childrenSchema, componentSlotSchema } from "../frame/propChecks.ts";
import { defaultAccessibilityText } from "../frame/settings/defaultAccessibilityText.ts";
import { defaultGlobalAssets } from "../frame/settings/defaultGlobalAssets.ts";
import { defaultGlobalConfig } from "../frame/settings/defaultGlobalConfig.ts";
import { defaultGlobalDisplayText } from "../frame/settings/defaultGlobalDisplayText.ts";
import { defaultPlaceholderAssets } from "../frame/settings/defaultPlaceholderAssets.ts";
import {
  accessibilityTextSchema,
  globalAssetsSchema,
  globalConfigSchema,
  globalDisplayTextSchema,
  placeholderAssetsSchema,
} from "../frame/settings/globalSchemas.ts";
import { UlkContext } from "./UlkContext.tsx";
import { defaultUlkSubcomponents } from "./UlkSubcomponents.ts";
import type { UlkSubcomponents } from "./UlkSubcomponents.ts";

const { any, isEqualTo, object, objectOf, optional } = validators;

const shared = {
  accessibilityText: accessibilityTextSchema,
  assets: globalAssetsSchema,
  config: globalConfigSchema,
  displayText: globalDisplayTextSchema,
  placeholderAssets: placeholderAssetsSchema,
  subcomponents: objectOf(componentSlotSchema) as SchemaCheck as SchemaCheck<UlkSubcomponents>,
  children: childrenSchema,
};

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
