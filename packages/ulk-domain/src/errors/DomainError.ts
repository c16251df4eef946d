import { CodedError } from "../sales-api/contract/errors/apiErrorFamily.ts";

/** What can go wrong with any action. */
export const GenericErrorCode = {
  UnknownError: 10000,
  InvalidState: 10002,
  InvalidArgument: 10003,
} as const;
export type GenericErrorCode = (typeof GenericErrorCode)[keyof typeof GenericErrorCode];

/** An action failed. Screens choose their text by class and code, never by the message. */
export class DomainError<Code extends number = number> extends CodedError<Code> {
  override readonly name: string = "DomainError";
  readonly errorCodeDescription: string;
  /** Details that came with the server's code, or that the action made of them. */
  readonly errorData: unknown;

  constructor(code: Code, description: string, data?: unknown, message = description) {
    super(code, message);
    this.errorCodeDescription = description;
    this.errorData = data;
  }
}
