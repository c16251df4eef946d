import { getHttpStatus, readApiErrorPayload } from "./readApiError.ts";
import type { ApiErrorPayload } from "./readApiError.ts";

/** An error that callers recognise by its class and code, never by its message. */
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
  /** The failed response, if its status is all that the server has said. */
  response?: unknown;
}

/**
 * Creates the error class for one operation of the sales API. The same code means something else in
 * another family.
 */
export const apiErrorFamily = <Codes extends Record<string, number>>(
  /** The class name as text, since a production build shortens it. */
  name: string,
  text: string,
  codes: Codes,
  /** For an operation whose errors differ only by status; their body is not read. */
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

    /** The error to throw: one of this family, or the original failure. */
    static async from(failure: unknown): Promise<unknown> {
      const payload = codeOfStatus
        ? { errorCode: codeOfStatus[getHttpStatus(failure) ?? 0] }
        : await readApiErrorPayload(failure);
      const code = payload?.errorCode;
      if (!isCode(code)) return failure;
      const error = new this(code, payload);
      if (codeOfStatus) error.response = failure;
      return error;
    }
  };
};
