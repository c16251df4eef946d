export { MemberError, MemberErrorCode } from "./MemberError.ts";
export { OrderError, OrderErrorCode } from "./OrderError.ts";
