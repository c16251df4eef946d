/** Of the pay button, which the app draws for most connectors. */
export interface PaymentButtonState {
  isDisabled: boolean;
}

/** Callbacks with which a provider's script notifies the app. */
export interface EmbeddedConnectorCallbacks {
  /** Empty at first. */
  container: HTMLElement;
  onPaymentTokenReceived: (token: unknown) => Promise<void>;
  onError: (message: string) => void;
  onPaymentMethodDeclined: (message: string) => void;
  onPaymentButtonStateChanged: (state: PaymentButtonState) => void;
  onPaymentStarted: () => void;
}

/** What the app may call while the connector is drawn. */
export interface PaymentGatewayUI {
  startPayment?: () => void;
  unmount?: () => void;
}

type EmbeddedConnector = (
  parameters: unknown,
  callbacks: EmbeddedConnectorCallbacks,
) => PaymentGatewayUI | undefined;

interface ConnectorWindow {
  wexel?: { payments?: { connector?: Record<string, EmbeddedConnector | undefined> } };
}

/** The connectors that the providers' scripts have added to the page, by their names. */
export const getEmbeddedConnector = (name: string) => {
  const connector = (window as ConnectorWindow).wexel?.payments?.connector?.[name];
  if (!connector)
    throw new Error(`Failed to initialise connector. Function name '${name}' not found.`);
  return connector;
};
