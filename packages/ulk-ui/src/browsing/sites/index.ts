export { SiteListMode } from "./list/SiteList.defaults.ts";
export { WexelSiteListComponent } from "./list/SiteList.tsx";
export { WexelSiteDetailsComponent } from "./details/SiteDetails.tsx";
export { WexelSitePickerComponent } from "./picker/SitePicker.tsx";
export { sortByTranslatedName } from "./compareByTranslatedName.ts";
