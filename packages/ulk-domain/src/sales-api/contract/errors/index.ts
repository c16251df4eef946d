export { CodedError, UlkapiError } from "./apiErrorFamily.ts";
export * from "./completedOrders.ts";
export * from "./members.ts";
export * from "./orders.ts";
export { getHttpStatus, readApiErrorCode, readApiErrorPayload } from "./readApiError.ts";
export type { ApiErrorPayload } from "./readApiError.ts";
export * from "./seats.ts";
export * from "./surveys.ts";
