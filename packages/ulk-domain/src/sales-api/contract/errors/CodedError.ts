/** An error that callers tell apart by its class and code, never by its message. */
export class CodedError<Code extends number = number> extends Error {
  override readonly name: string = "CodedError";
  readonly errorCode: Code;

  constructor(errorCode: Code, message: string) {
    super(message);
    this.errorCode = errorCode;
  }
}
