import { readFileSync } from "node:fs";
import { defaultModeOf, groundOf, readTenant } from "./build-tools/tenants.ts";

const readJson = (file: string) => JSON.parse(readFileSync(new URL(file, import.meta.url), "utf8"));

/** The phone projects are for the tenant that the web build was made for last. */
const tenant = readTenant(readJson("dist/app-info.json").tenant);
const ground = groundOf(tenant);

export default {
  appId: tenant.appId,
  appName: tenant.appInfo.appName,
  webDir: "dist",
  backgroundColor: ground,
  // The tool looks for them only in this package, but they belong to the next one, as do the app's own.
  includePlugins: Object.keys(readJson("../nolvi-mobile-core/package.json").dependencies)
    .filter((name) => name.includes("capacitor") && name !== "@capacitor/core")
    .concat("nolvi-mobile-core"),
  plugins: {
    // The app hides it, when there is something to show.
    SplashScreen: { launchAutoHide: false, backgroundColor: ground },
    // Until the app has its theme, and in web views that end at the bars.
    SystemBars: { style: defaultModeOf(tenant).type },
    LocalNotifications: { smallIcon: "ic_launcher_foreground", iconColor: tenant.iconColor },
  },
};
