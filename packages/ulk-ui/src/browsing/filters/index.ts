export { WexelSingleFilterComponent } from "./single/SingleFilter.tsx";
export { SingleFilterDisplayMode } from "./single/SingleFilter.defaults.ts";
