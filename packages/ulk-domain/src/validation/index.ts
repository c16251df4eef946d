export type { SchemaCheck } from "./checkFor.ts";
export { validators } from "./validators.ts";
export { ValueType } from "./valueTypes.ts";
