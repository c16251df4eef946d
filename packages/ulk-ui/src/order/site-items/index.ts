export { WexelSiteItemPickerComponent } from "./SiteItemPicker.tsx";
export type { SiteItemPickerHandle } from "./SiteItemPicker.defaults.ts";
