/*
 * Wraps `UlkContext` so that an app can leave out texts, assets, settings or subcomponents and get
 * the library's defaults in their place.
 */
import { withDefaultProps } from "../basics/public-component/withDefaultProps.tsx";
import { defaultAccessibilityText } from "../frame/settings/defaultAccessibilityText.ts";
import { defaultGlobalAssets } from "../frame/settings/defaultGlobalAssets.ts";
import { defaultGlobalConfig } from "../frame/settings/defaultGlobalConfig.ts";
import { defaultGlobalDisplayText } from "../frame/settings/defaultGlobalDisplayText.ts";
import { defaultPlaceholderAssets } from "../frame/settings/defaultPlaceholderAssets.ts";
import { UlkContext } from "./UlkContext.tsx";
import { defaultUlkSubcomponents } from "./UlkSubcomponents.ts";

/**
 * The schema is handed over as a function with a dynamic import, so its module is fetched only
 * when `load` is called. A static import would put it into the first bundle.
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
  // Large, and nothing is checked before the first page.
  { load: async () => (await import("./ulkContextSchema.ts")).ulkContextSchema },
  "WexelUlkContextComponent",
);
