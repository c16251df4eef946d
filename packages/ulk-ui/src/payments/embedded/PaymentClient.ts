import { createHttpClient } from "ulk-domain/http";
import { loadPaidOrderCompletion } from "ulk-domain/order/lifecycle";
import { createEmbeddedPayment, fetchCurrentEmbeddedPayment } from "ulk-domain/order/payments";
import { OrderCompletionStatus, PaymentStatus } from "ulk-domain/sales-api/contract";
import type { EmbeddedPayment, OrderCompletion } from "ulk-domain/sales-api/contract";
import { getEmbeddedConnector } from "./embeddedConnectors.ts";
import type { EmbeddedConnectorCallbacks, PaymentGatewayUI } from "./embeddedConnectors.ts";
import { loadPaymentScripts } from "./loadPaymentScripts.ts";
import { PaymentClientError, PaymentClientErrorCode } from "./PaymentClientError.ts";
import { embeddedPaymentsLogger, paymentClientParamsSchema } from "./PaymentClientParams.ts";
import type { PaymentClientParams } from "./PaymentClientParams.ts";

const { ApiError, ConnectorError, OrderCompletionFailed, PaymentDeclined } = PaymentClientErrorCode;

/** For `catch`: throws an error with the message. */
const failAsApiError = (message: string) => (cause: unknown) => {
  throw new PaymentClientError(ApiError, message, { cause });
};

/** A text and a form are sent as they are, anything else as JSON. */
const encodeToken = (token: unknown) => {
  if (typeof token === "string") return token;
  return token instanceof URLSearchParams ? token.toString() : JSON.stringify(token);
};

/**
 * One payment of the order in progress, whose form a payment provider's scripts draw in the page. It
 * knows no provider: the server names the scripts and the address for the payment's token.
 */
export class PaymentClient {
  readonly params: PaymentClientParams;
  /** Undefined until the provider's form is drawn. */
  paymentGatewayUI: PaymentGatewayUI | undefined;
  /** Whether the form has a pay button of its own. */
  isPaymentButtonIncluded = false;
  hasUnmounted = false;

  constructor(params: PaymentClientParams) {
    const { error } = embeddedPaymentsLogger;
    if (!paymentClientParamsSchema(params, error, "Payment client params"))
      throw new Error(
        "Some params for the Payment Client are invalid. See the log for more details.",
      );
    this.params = params;
  }

  /** Draws the form, unless an earlier payment has succeeded. */
  async initialiseConnector() {
    const existing = await this.getExistingPaymentDetails();
    if (existing) {
      const problem = "Order completion failed after existing embedded payment completed.";
      await this.handleOrderCompletion(existing.completion, problem);
      return;
    }
    if (this.hasUnmounted) return;
    const { clientData } = await this.createEmbeddedPayment();
    if (this.hasUnmounted) return;
    this.isPaymentButtonIncluded = clientData.isPaymentButtonIncluded;
    await loadPaymentScripts([...clientData.sdkScriptUrls, ...clientData.connectorScriptUrls]);
    if (this.hasUnmounted) return;
    const connector = getEmbeddedConnector(clientData.connectorFunctionName);
    const parameters: unknown = JSON.parse(clientData.connectorParametersJson);
    this.params.container.replaceChildren();
    const callbacks = this.createCallbacks(clientData.completePaymentUrl);
    this.paymentGatewayUI = connector(parameters, callbacks);
  }

  /** For forms without a pay button of their own. */
  startPayment() {
    this.params.events.onPaymentButtonStateChanged({ isDisabled: true });
    this.paymentGatewayUI?.startPayment?.();
  }

  unmount() {
    this.hasUnmounted = true;
    if (this.paymentGatewayUI?.unmount) {
      this.paymentGatewayUI.unmount();
      this.paymentGatewayUI = undefined;
    }
    this.params.container.replaceChildren();
  }

  /** Undefined unless an earlier payment has taken the guest's money. */
  private async getExistingPaymentDetails() {
    if (!this.params.hasPaymentStarted) return undefined;
    const { status } = await this.getCurrentEmbeddedPayment();
    return status === PaymentStatus.Completed
      ? { completion: await this.getOrderCompletion() }
      : undefined;
  }

  private async createEmbeddedPayment(): Promise<EmbeddedPayment> {
    const { orderId, webPaymentMethodId, redirectReturnUrl, languageTag, events } = this.params;
    const request = { webPaymentMethodId, redirectReturnUrl, languageTag };
    const payment = await createEmbeddedPayment(orderId, request).catch(
      failAsApiError("Unable to create embedded payment."),
    );
    events.onPaymentCreated(payment);
    return payment;
  }

  private getCurrentEmbeddedPayment() {
    return fetchCurrentEmbeddedPayment(this.params.orderId).catch(
      failAsApiError("Unable to get current embedded payment."),
    );
  }

  private createCallbacks(completePaymentUrl: string): EmbeddedConnectorCallbacks {
    const { container, events } = this.params;
    /** The connector gets the error as well. */
    const failWith = (code: PaymentClientErrorCode) => (message: string) => {
      embeddedPaymentsLogger.error(message);
      throw this.handlePaymentFailed(code, message);
    };
    return {
      container,
      onPaymentTokenReceived: (token) => this.handleTokenReceived(completePaymentUrl, token),
      onError: failWith(ConnectorError),
      onPaymentMethodDeclined: failWith(PaymentDeclined),
      onPaymentButtonStateChanged: events.onPaymentButtonStateChanged,
      onPaymentStarted: events.onPaymentStarted,
    };
  }

  private async handleTokenReceived(completePaymentUrl: string, token: unknown) {
    // A repeated request could charge the guest twice.
    const client = createHttpClient({ maxAttempts: 1, parseResponse: false });
    const headers = { "Content-Type": "application/x-www-form-urlencoded" };
    let response: Response;
    try {
      response = await client.post<Response>(completePaymentUrl, encodeToken(token), { headers });
    } catch {
      // The answer may have been lost after the guest was charged.
      const payment = await this.getCurrentEmbeddedPayment().catch(() => undefined);
      if (payment?.status === PaymentStatus.Completed) return this.handlePaymentSuccessful();
      const message = "Unable to POST embedded payment token to completePaymentUrl.";
      throw this.handlePaymentFailed(ApiError, message);
    }
    if (response.status === 302) {
      // The guest's bank asks on a page of its own.
      document.open();
      document.write(await response.text());
      document.close();
      return undefined;
    }
    return this.handlePaymentAttempt();
  }

  /** Whatever the provider has answered, the server knows whether the guest has paid. */
  private async handlePaymentAttempt() {
    const payment = await this.getCurrentEmbeddedPayment().catch((error: PaymentClientError) => {
      this.params.events.onPaymentFailed(error);
    });
    if (payment?.status === PaymentStatus.Completed) await this.handlePaymentSuccessful();
    else if (payment) this.handlePaymentFailed(PaymentDeclined, "Embedded payment has declined.");
  }

  private async handlePaymentSuccessful() {
    const problem = "Order completion failed after embedded payment completed.";
    await this.handleOrderCompletion(await this.getOrderCompletion(), problem);
  }

  private async handleOrderCompletion(completion: OrderCompletion | undefined, problem: string) {
    try {
      if (completion?.status !== OrderCompletionStatus.Completed) throw new Error(problem);
      await this.params.events.onPaymentSuccessful(completion);
    } catch (error) {
      // The guest has paid, even if the page can't show the tickets.
      embeddedPaymentsLogger.error(problem, error);
      this.handlePaymentFailed(OrderCompletionFailed, problem);
    }
  }

  private getOrderCompletion(): Promise<OrderCompletion | undefined> {
    return loadPaidOrderCompletion(this.params.orderId).catch(() => {
      throw this.handlePaymentFailed(ApiError, "Unable to get order completion.");
    });
  }

  /** Returns the error, for callers that also throw it. */
  private handlePaymentFailed(code: PaymentClientErrorCode, message: string) {
    const error = new PaymentClientError(code, message);
    this.params.events.onPaymentFailed(error);
    return error;
  }
}
