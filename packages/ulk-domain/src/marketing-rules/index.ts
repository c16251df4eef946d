export { EntityType } from "./experiences.ts";
export type { PromotedEntity } from "./experiences.ts";
