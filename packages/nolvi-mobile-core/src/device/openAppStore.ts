import { AppUpdate } from "@capawesome/capacitor-app-update";

/** At the app's own page. Fails in a browser, which has no store. */
export const openAppStore = () => AppUpdate.openAppStore();
