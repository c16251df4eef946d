export {
  domainStorageKey,
  localStorageOrMemory,
  sessionStorageOrMemory,
} from "./browserStorage.ts";
export type { KeyValueStorage } from "./browserStorage.ts";
export { createCompactUuid, createUuid } from "./createUuid.ts";
export { deepMerge } from "./deepMerge.ts";
export type { DeepPartial } from "./deepMerge.ts";
export { EntityMap } from "./EntityMap.ts";
export { getLinkAddress } from "./getLinkAddress.ts";
export { haveSameElements, isDeepEqual } from "./isDeepEqual.ts";
export { groupBy, intersperse, isTruthy } from "./lists.ts";
export { hasPassed } from "./hasPassed.ts";
export { now } from "./now.ts";
export { isEmptyObject, isPlainObject, mapFields, pickKeysOf, removeNullish } from "./objects.ts";
export { runInTurn, tabLocks } from "./tabLocks.ts";
export { takeStamp } from "./takeStamp.ts";
export { toCamelCase, toFixedByStep, toKebabCase, toPascalCase } from "./texts.ts";
