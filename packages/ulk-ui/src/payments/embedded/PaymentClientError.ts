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

  constructor(
    readonly errorCode: PaymentClientErrorCode,
    message: string,
    options?: ErrorOptions,
  ) {
    super(message, options);
  }
}
