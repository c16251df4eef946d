import type { ElementHandle, Page } from "@playwright/test";

interface WindowWithControls extends Window {
  controls: Element[];
  requestCount: number;
}

/** Runs in the page before the app: counts its requests under way, and turns off its animations. */
export const prepareApp = () => {
  const page = window as unknown as WindowWithControls;
  Object.defineProperty(page, "enableAutomationFeatures", {
    set(enable: () => void) {
      enable();
    },
  });
  const request = window.fetch;
  page.requestCount = 0;
  page.fetch = async (...options) => {
    page.requestCount++;
    try {
      return await request(...options);
    } finally {
      page.requestCount--;
    }
  };
};

/** Runs in the page. */
const read = () => {
  const page = window as unknown as WindowWithControls;
  const isSeen = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true }) &&
    !element.closest(".ion-page-hidden, .ion-page-invisible, ion-refresher");
  const isInReach = (element: Element) =>
    isSeen(element) &&
    !element.matches(":disabled, [aria-disabled=true]") &&
    !(element instanceof HTMLLabelElement && element.control?.matches(":disabled")) &&
    !element.closest("[inert], [aria-hidden=true]");
  const findSeen = <Found extends Element>(selector: string) =>
    [...document.querySelectorAll<Found>(selector)].filter(isSeen);
  const getText = (element: Element) =>
    (element as HTMLElement).innerText.replace(/\s+/g, " ").trim();

  // It lies on the page, with the buttons below it.
  const cart = findSeen(".nm-order-cart-toast")[0]?.closest("ion-footer");
  const dialog = findSeen("ion-modal, [role=dialog], [role=alertdialog]")
    .filter((element) => !element.closest(".nm-order-cart-toast"))
    .at(-1);
  const controls = "button, a[href], [role=tab], label, [data-seat]";
  page.controls = [...(dialog ?? cart ?? document).querySelectorAll(controls)].filter(isInReach);

  /** The name of a control, and whether it is chosen or empty. */
  const describe = (element: Element) => {
    const field = element instanceof HTMLLabelElement ? element.control : undefined;
    const isBox = field instanceof HTMLInputElement && /radio|checkbox/.test(field.type);
    const isChosen =
      element.matches("[aria-pressed=true], [aria-selected=true], [aria-current=page]") ||
      (isBox && field.checked);
    const isEmpty = field instanceof HTMLInputElement && !isBox && !field.value;
    const name = element.ariaLabel ?? getText(element);
    return `${name}${isChosen ? " (chosen)" : ""}${isEmpty ? " (empty)" : ""}`;
  };
  return {
    isApp: document.getElementById("root") !== null,
    path: location.pathname,
    controls: page.controls.map(describe),
    /** "Seats A1" or "Total €13.75", of the order. */
    totals: findSeen(".wx-totals-stub .wx-order-line").map(getText),
    /** What is left to pay, on the payment page: "Remaining €3.75". */
    due: findSeen("[class*=unpaid-balance]").map(getText)[0],
    /** Of the order's summary: "2x Adult". */
    tickets: findSeen(".wx-order-ticket__description").map(getText),
    /** "Popcorn, large, salted", "1x Sea salt" and "1x Paper bag". */
    items: findSeen(".wx-order-item").map((item) =>
      [...item.querySelectorAll(".wx-order-item__name, .wx-order-item-details__line")].map(getText),
    ),
    /** How food reaches the guest, and what they tell the kitchen. */
    handOver: findSeen(".wx-order-item-preparation-summary__delivery-mode-message").map(getText)[0],
    comment: findSeen(".wx-order-deliveries-comment .wx-comment-input__value").map(getText)[0],
    /** What the guest is about to pay with points. */
    points: findSeen<HTMLInputElement>(".wx-member-balance-payment-form-body input")[0]?.value,
    seats: findSeen(".wx-showtime-summary-showtime-detail-item--seats dd").map(getText).join(),
    hasDialog: dialog !== undefined,
    canGoForward: navigation.canGoForward,
    requestCount: page.requestCount,
    isLoading:
      document.readyState !== "complete" ||
      page.controls.length === 0 ||
      // Pages that are busy can't be left.
      (!dialog && findSeen(".nm-app-bar__button[aria-disabled]").length > 0) ||
      // The last covers a page whose change isn't confirmed yet.
      findSeen("ion-spinner, .wx-loading-indicator, .wx-skeleton, .nm-backdrop--is-disabled")
        .length > 0,
  };
};

/** What the guest sees and can do. */
export const readScreen = (page: Page) => page.evaluate(read);

export type Screen = Awaited<ReturnType<typeof readScreen>>;

/** They may cover what the guest wants to tap next. */
export const closeNotifications = (page: Page) =>
  page
    .evaluate(() => {
      const buttons = document.querySelectorAll<HTMLElement>("[aria-label='Close notification']");
      for (const button of buttons) button.click();
    })
    // The app has been reloaded meanwhile.
    .catch(() => {});

/** By its place in the screen's list. */
export const getControl = async (page: Page, index: number) => {
  const control = await page.evaluateHandle(
    (place) => (window as unknown as WindowWithControls).controls[place],
    index,
  );
  return control.asElement() as ElementHandle<HTMLElement>;
};
