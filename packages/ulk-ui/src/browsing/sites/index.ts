export { SiteListMode } from "./list/SiteList.defaults.ts";
export { WexelSiteListComponent } from "./list/SiteList.tsx";
