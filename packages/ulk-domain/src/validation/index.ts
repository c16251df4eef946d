export type { CheckedBy, SchemaCheck } from "./checkFor.ts";
export { translatableTextSchema } from "./sharedSchemas.ts";
export { validators } from "./validators.ts";
export { ValueType } from "./valueTypes.ts";
