export { DomainError, GenericErrorCode } from "./DomainError.ts";
export { MemberError, MemberErrorCode } from "./MemberError.ts";
export { OrderError, OrderErrorCode } from "./OrderError.ts";
