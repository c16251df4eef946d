import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Theme } from "nolvi-mobile-core/content";
import type { AppInfo, TenantMobileConfig } from "nolvi-mobile-core/settings";

/** What stands in a tenant's settings.json. */
interface TenantSettings extends Pick<
  TenantMobileConfig,
  "domain" | "displayText" | "translations" | "datadogConfig"
> {
  appInfo: Omit<AppInfo, "tenant">;
  /** Of the texts here, which the app shows until it has the chain's content. */
  languageTag: string;
  /** By which the app stores know the app. */
  appId: string;
  /** The number that Apple's store has given it, without which an iPhone can't open its page there. */
  appleId: string;
  /** Behind the app's icon. */
  iconColor: string;
}

/** One chain of cinemas that the app is built for. */
export interface Tenant extends TenantSettings {
  /** The name of its folder. */
  id: string;
  theme: Omit<Theme, "seatMapRules">;
  /** As svg, for light and for dark grounds. */
  logos: { light: string; dark: string };
  /** As svg, without its ground. */
  icon: string;
}

const folder = join(import.meta.dirname, "tenants");

export const tenantIds = readdirSync(folder).sort();

export const readTenant = (id: string): Tenant => {
  const read = (file: string) => readFileSync(join(folder, id, file), "utf8");
  return {
    ...(JSON.parse(read("settings.json")) as TenantSettings),
    id,
    theme: JSON.parse(read("theme.json")) as Tenant["theme"],
    logos: { light: read("logo-light.svg"), dark: read("logo-dark.svg") },
    icon: read("icon.svg"),
  };
};

/** How the app looks at first. */
export const defaultModeOf = ({ id, theme }: Tenant) => {
  const mode = theme.modes.find(({ isDefault }) => isDefault);
  if (!mode) throw new Error(`The theme of ${id} has no default mode.`);
  return mode;
};

/** The colour on which the app begins. */
export const groundOf = (tenant: Tenant) => defaultModeOf(tenant).colorScheme.background.screen;

/** The tenant that a command names after "--", as npm passes it on, or else the usual one. */
export const chooseTenant = (usual: string) => {
  const [, id = usual] = process.argv.slice(process.argv.indexOf("--"));
  if (tenantIds.includes(id)) return readTenant(id);
  console.error(`There is no tenant "${id}", but there are ${tenantIds.join(" and ")}.`);
  return process.exit(1);
};
