export { MemberError, MemberErrorCode } from "./MemberError.ts";
export { OrderError, OrderErrorCode } from "./OrderError.ts";
export { isResponseLost, UnknownChangeError } from "../sales-api/confirmChange.ts";
