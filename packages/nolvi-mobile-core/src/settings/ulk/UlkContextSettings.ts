import type { Configuration } from "ulk-domain/configuration";
import { deepMerge } from "ulk-domain/records";
import type { DeepPartial } from "ulk-domain/records";
import type {
  AccessibilityText,
  GlobalAssets,
  GlobalConfig,
  GlobalDisplayText,
} from "ulk-ui/frame";
import { withoutEmptyRecords } from "../../content/withoutAbsent.ts";

/** The settings of the component library's root provider. */
export interface UlkContextSettings {
  domain: DeepPartial<Configuration>;
  config: DeepPartial<GlobalConfig>;
  displayText: DeepPartial<GlobalDisplayText>;
  accessibilityText: Partial<AccessibilityText>;
  assets: Partial<GlobalAssets>;
}

/** Merges settings; later ones win. */
export const mergeSettings = (...pieces: Partial<UlkContextSettings>[]) =>
  pieces.reduce<Partial<UlkContextSettings>>(
    (below, above) => deepMerge(below, above as object),
    {},
  );

/**
 * Merges the settings of all content areas. Empty records are left out, as they would replace those
 * of other areas.
 */
export const mergeAreas = (...areas: Partial<UlkContextSettings>[]) =>
  mergeSettings(...areas.map(withoutEmptyRecords));
