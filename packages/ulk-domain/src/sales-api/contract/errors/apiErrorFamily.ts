import { httpStatusOf, readApiErrorPayload } from "./readApiError.ts";
import type { ApiErrorPayload } from "./readApiError.ts";

/** An error that callers tell apart by its class and code, never by its message. */
export class CodedError<Code extends number = number> extends Error {
  override readonly name: string = "CodedError";
  readonly errorCode: Code;

  constructor(errorCode: Code, message: string) {
    super(message);
    this.errorCode = errorCode;
  }
}

export type CodeIn<Codes> = Codes[keyof Codes];

/** The sales API refused. */
export class UlkapiError<Code extends number = number> extends CodedError<Code> {
  override readonly name: string = "UlkapiError";
}

/**
 * The class for what one operation of the sales API can refuse. The same number means something
 * else in another family.
 */
export const apiErrorFamily = <Codes extends Record<string, number>>(
  /** Of the class, since a production build shortens its own. */
  name: string,
  text: string,
  codes: Codes,
  /** For an operation whose refusals differ by status only; their body is not read. */
  codeOfStatus?: Record<number, CodeIn<Codes>>,
) => {
  const names = new Map(Object.entries(codes).map(([codeName, code]) => [code, codeName]));
  const isCode = (code: number | undefined): code is CodeIn<Codes> =>
    code !== undefined && names.has(code);

  return class extends UlkapiError<CodeIn<Codes>> {
    override readonly name = name;
    protected readonly payload: Partial<ApiErrorPayload> | undefined;

    constructor(errorCode: CodeIn<Codes>, payload?: Partial<ApiErrorPayload>) {
      super(errorCode, `${text} API error code ${errorCode}: ${names.get(errorCode)}`);
      this.payload = payload;
    }

    /** The error to fail with: one of this family, or the failure as it is. */
    static async from(failure: unknown): Promise<unknown> {
      const payload = codeOfStatus
        ? { errorCode: codeOfStatus[httpStatusOf(failure) ?? 0] }
        : await readApiErrorPayload(failure);
      const code = payload?.errorCode;
      return isCode(code) ? new this(code, payload) : failure;
    }
  };
};
