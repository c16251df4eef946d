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

/** What the component library's root provider is given. */
export interface UlkContextSettings {
  domain: DeepPartial<Configuration>;
  config: DeepPartial<GlobalConfig>;
  displayText: DeepPartial<GlobalDisplayText>;
  accessibilityText: Partial<AccessibilityText>;
  assets: Partial<GlobalAssets>;
}

/** Lays settings over each other, the later ones on top. */
export const mergeSettings = (...pieces: Partial<UlkContextSettings>[]) =>
  pieces.reduce<Partial<UlkContextSettings>>(
    (below, above) => deepMerge(below, above as object),
    {},
  );

/**
 * Lays over each other what the areas of the chain's content give. An empty record would take the
 * place of the one below: an area with nothing to say leaves what the others have said.
 */
export const mergeAreas = (...areas: Partial<UlkContextSettings>[]) =>
  mergeSettings(...areas.map(withoutEmptyRecords));
