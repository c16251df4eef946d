export { WexelSingleFilterComponent } from "./single/SingleFilter.tsx";
export { SingleFilterDisplayMode } from "./single/SingleFilter.defaults.ts";
export { CompositeFilterDisplayMode } from "./composite/CompositeFilter.defaults.ts";
export { WexelCompositeFilterComponent } from "./composite/CompositeFilter.tsx";
