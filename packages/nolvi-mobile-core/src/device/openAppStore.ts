import { AppUpdate } from "@capawesome/capacitor-app-update";

/** At the app's own page, which iPhones find by its number. Fails in a browser, which has no store. */
export const openAppStore = () => AppUpdate.openAppStore({ appId: import.meta.env.VITE_APPLE_ID });
