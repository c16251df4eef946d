export const PaymentClientErrorCode = {
  OrderCompletionFailed: "OrderCompletionFailed",
  ApiError: "ApiError",
  ConnectorError: "ConnectorError",
  PaymentDeclined: "PaymentDeclined",
} as const;
export type PaymentClientErrorCode = keyof typeof PaymentClientErrorCode;

/** Why a guest's payment has failed. */
export class PaymentClientError extends Error {
  override readonly name = "PaymentClientError";

  /** Kept here, as old web views don't know it. */
  readonly cause?: unknown;

  constructor(
    readonly errorCode: PaymentClientErrorCode,
    message: string,
    options?: { cause: unknown },
  ) {
    super(message);
    this.cause = options?.cause;
  }
}
