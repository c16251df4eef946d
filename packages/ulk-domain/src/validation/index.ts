export type { CheckedBy, SchemaCheck } from "./checkFor.ts";
export { monetaryValueSchema, translatableTextSchema } from "./sharedSchemas.ts";
export { validators } from "./validators.ts";
export { ValueType } from "./valueTypes.ts";
