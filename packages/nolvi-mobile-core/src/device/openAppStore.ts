import { AppUpdate } from "@capawesome/capacitor-app-update";

/** Opens the app's page in the store, which iPhones find by its number. Fails in a browser. */
export const openAppStore = () => AppUpdate.openAppStore({ appId: import.meta.env.VITE_APPLE_ID });
