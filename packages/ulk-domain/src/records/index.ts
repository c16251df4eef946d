export {
  domainStorageKey,
  localStorageOrMemory,
  sessionStorageOrMemory,
} from "./browserStorage.ts";
export type { KeyValueStorage } from "./browserStorage.ts";
export { createCompactUuid, createUuid } from "./createUuid.ts";
export { deepClone } from "./deepClone.ts";
export { deepMerge } from "./deepMerge.ts";
export type { DeepPartial } from "./deepMerge.ts";
export { EntityMap } from "./EntityMap.ts";
export { isDeepEqual } from "./isDeepEqual.ts";
export { isLinkAddress } from "./isLinkAddress.ts";
export { isEmptyObject, isPlainObject } from "./isPlainObject.ts";
export { intersperse } from "./lists.ts";
export { followServerClock, hasPassed, now } from "./now.ts";
export { pickKeysOf } from "./pickKeysOf.ts";
export { removeNullish } from "./removeNullish.ts";
export { toCamelCase, toFixedByStep, toKebabCase, toPascalCase } from "./texts.ts";
