import { MemberError } from "../../errors/MemberError.ts";
import type { MemberErrorCode } from "../../errors/MemberError.ts";
import { translateApiError } from "../../errors/translateApiError.ts";

/** For `catch`: fails with a `MemberError` when the server refused. */
export const failAsMemberError =
  (codes: Readonly<Record<number, MemberErrorCode | undefined>>) =>
  (error: unknown): never => {
    throw translateApiError(error, MemberError, codes);
  };
