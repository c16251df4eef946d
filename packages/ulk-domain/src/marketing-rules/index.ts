export { EntityType } from "./experiences.ts";
