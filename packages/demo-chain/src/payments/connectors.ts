// All functions here run in the app's page, so they can't use anything defined outside them.

/** The callbacks that the app passes to a connector. */
interface ConnectorCallbacks {
  container: HTMLElement;
  onPaymentStarted: () => void;
  onPaymentTokenReceived: (token: string | URLSearchParams) => Promise<void>;
  onPaymentButtonStateChanged: (state: { isDisabled: boolean }) => void;
  onError: (message: string) => void;
  onPaymentMethodDeclined: (message: string) => void;
}

/** What the app may call while the connector is drawn. */
interface Gateway {
  startPayment?: () => void;
  unmount?: () => void;
}

type Connector = (
  parameters: { markup: string; cardNumber?: string },
  callbacks: ConnectorCallbacks,
) => Gateway;

interface Sdk {
  fillOnTap: (within: HTMLElement) => void;
  createToken: (cardNumber: string) => Promise<string>;
}

/** The app stores its own values in the same record. */
type PaymentWindow = Window & {
  wexel?: { payments?: { connector?: Record<string, Connector> } };
  orlaPay: Sdk;
};

/** A tap on a test card puts its number into the field above. */
export const fillOnTap = (within: HTMLElement) =>
  within.addEventListener("click", ({ target }) => {
    const field = within.querySelector<HTMLInputElement>("input:not([type=hidden])");
    if (!field || !(target instanceof HTMLButtonElement) || target.type !== "button") return;
    field.value = target.value;
    field.dispatchEvent(new Event("input"));
  });

export const installSdk = (fill: Sdk["fillOnTap"], tokenAddress: string) => {
  const sdk: Sdk = {
    fillOnTap: fill,
    createToken: async (cardNumber) => {
      const body = new URLSearchParams({ cardNumber });
      const response = await fetch(tokenAddress, { method: "POST", body });
      if (!response.ok) throw new Error("This card is not known.");
      return (await response.json()).token;
    },
  };
  Object.assign(window, { orlaPay: sdk });
};

/** Draws a field for a card number; the pay button is the app's. */
export const installCardConnector = (name: string) => {
  const page = window as unknown as PaymentWindow;
  page.wexel ??= {};
  page.wexel.payments ??= {};
  page.wexel.payments.connector ??= {};
  page.wexel.payments.connector[name] = ({ markup }, { container, ...callbacks }) => {
    container.innerHTML = markup;
    page.orlaPay.fillOnTap(container);
    const field = container.querySelector("input")!;
    const updateButton = () =>
      callbacks.onPaymentButtonStateChanged({ isDisabled: !field.validity.valid });
    field.addEventListener("input", updateButton);
    updateButton();
    return {
      startPayment: () => {
        callbacks.onPaymentStarted();
        page.orlaPay
          .createToken(field.value)
          .then(
            (token) => callbacks.onPaymentTokenReceived(new URLSearchParams({ token })),
            (error: Error) => callbacks.onError(error.message),
          )
          // The app rethrows what it was notified of.
          .catch(() => undefined);
      },
    };
  };
};

/** Draws its own buttons to pay and to decline, and passes the token as text. */
export const installWalletConnector = (name: string) => {
  const page = window as unknown as PaymentWindow;
  page.wexel ??= {};
  page.wexel.payments ??= {};
  page.wexel.payments.connector ??= {};
  page.wexel.payments.connector[name] = ({ markup, cardNumber = "" }, callbacks) => {
    callbacks.container.innerHTML = markup;
    const [pay, decline] = callbacks.container.querySelectorAll("button");
    pay?.addEventListener("click", () => {
      callbacks.onPaymentStarted();
      page.orlaPay
        .createToken(cardNumber)
        .then((token) => callbacks.onPaymentTokenReceived(`token=${token}`))
        .catch(() => undefined);
    });
    decline?.addEventListener("click", () => {
      try {
        callbacks.onPaymentMethodDeclined("The guest declined.");
      } catch {
        // The app rethrows what it was notified of.
      }
    });
    return { unmount: () => callbacks.container.replaceChildren() };
  };
};
