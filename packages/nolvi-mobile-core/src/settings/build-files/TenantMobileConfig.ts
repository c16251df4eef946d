import type { FontFamily, Theme, ThemeButton, ThemeMode } from "../../content/Theme.ts";
import type { TenantDisplayText } from "../../defaults/withDefaultTenantDisplayText.ts";

/** The servers that provide the app's configuration. */
export interface TenantDomain {
  /** A host name. */
  authTokenApiDomain: string;
  cmsApiTenantUrl: string;
  environmentName: string;
  isLightModeSelected: boolean;
  /** Whether each platform has its own tokens. */
  platformZavTokenIdentifierEnabled?: boolean;
}

interface TenantAssets {
  /** Drawn on dark ground: a data URL, or an svg. */
  cinemaLogoDarkDataUrl?: string;
  cinemaLogoLightDataUrl?: string;
  fonts?: readonly FontFamily[];
  customIcons?: readonly { name: string; content: string }[];
}

export interface DatadogTenantConfig {
  trackingEnabled: boolean;
  clientToken: string;
  applicationId: string;
  version: string;
  service: string;
  env?: string;
  /** In percent, as the next. */
  sessionReplaySampleRate?: number;
  sessionSampleRate?: number;
}

type Part<Whole, Key extends keyof Whole> = Pick<Whole, Key> & Partial<Omit<Whole, Key>>;
type BuildFileColours = Part<
  Omit<ThemeMode["colorScheme"], "background" | "typography">,
  "buttons" | "primary" | "secondary"
> & {
  background: { screen: string; header: string };
  typography: { header?: string; heading: string; supporting: string };
};

/** The theme until the chain's content gives the whole one. */
export interface TenantTheme {
  buttons: readonly ThemeButton[];
  modes: readonly (Omit<ThemeMode, "colorScheme"> & { colorScheme: BuildFileColours })[];
  typography: {
    fontFamilyGroups: Theme["typography"]["fontFamilyGroups"];
    fontWeights: Record<"button" | "heading" | "supporting", number>;
  };
  radiusStyle: Theme["radiusStyle"];
}

/** The chain's settings from the build, in a file beside the app. */
export interface TenantMobileConfig {
  assets: TenantAssets;
  displayText: TenantDisplayText;
  /** Of `displayText`. Default: "en". */
  languageTag?: string;
  /** `displayText` in the chain's other languages. */
  translations?: readonly { languageTag: string; displayText: TenantDisplayText }[];
  domain: TenantDomain & { additionalEnvironments?: readonly TenantDomain[] };
  theme: TenantTheme;
  datadogConfig?: DatadogTenantConfig;
}
