/*
 * Builds the modal from plain DOM nodes, without a framework, and returns it before it is shown:
 * the caller presents it and waits for its dismissal. The role given to `dismiss` tells the caller
 * how it ended. The cancel button dismisses it with `ViewDismissed`, and the caller dismisses the
 * same modal when the payment window closes or returns.
 */
import { modalController } from "@ionic/core/components";
import { defineCustomElement as defineButton } from "@ionic/core/components/ion-button.js";
import { defineCustomElement as defineButtons } from "@ionic/core/components/ion-buttons.js";
import { defineCustomElement as defineCard } from "@ionic/core/components/ion-card.js";
import { defineCustomElement as defineCardContent } from "@ionic/core/components/ion-card-content.js";
import { defineCustomElement as defineCardHeader } from "@ionic/core/components/ion-card-header.js";
import { defineCustomElement as defineCardTitle } from "@ionic/core/components/ion-card-title.js";
import { defineCustomElement as defineContent } from "@ionic/core/components/ion-content.js";
import { defineCustomElement as defineHeader } from "@ionic/core/components/ion-header.js";
import { defineCustomElement as defineModal } from "@ionic/core/components/ion-modal.js";
import { defineCustomElement as defineTitle } from "@ionic/core/components/ion-title.js";
import { defineCustomElement as defineToolbar } from "@ionic/core/components/ion-toolbar.js";
import { PaymentViewEvent } from "./PaymentView.ts";
import type { PaymentViewTranslations } from "./PaymentView.ts";

/**
 * Importing these modules registers nothing; a tag without its definition would stay an unknown
 * element with no look or behaviour.
 */
const defineElements = [
  defineModal,
  defineHeader,
  defineToolbar,
  defineButtons,
  defineButton,
  defineTitle,
  defineContent,
  defineCard,
  defineCardHeader,
  defineCardTitle,
  defineCardContent,
];

/**
 * Strings become text nodes, so markup in a translation shows as typed: "<b>" stays visible. The
 * values are set as properties, hence `className` and not `class`.
 */
const draw = <Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  attributes: Partial<HTMLElementTagNameMap[Name]>,
  ...children: (Node | string)[]
) => {
  const element = Object.assign(document.createElement(name), attributes);
  element.append(...children);
  return element;
};

/**
 * Each line gets its own `br`, as a node can stand in only one place; the empty line therefore
 * leaves a gap.
 */
const notes = [
  "This is only a simulation of what the app does.",
  "All payment dev and testing must be verified inside the actual app.",
  "You will have problems with back navigation on failed payments.",
  "",
  "This will launch a new popup window to take payment.",
];

/** The modal that the app shows while the payment page is open in its own window. */
export const createPaymentModal = async (id: string, translations: PaymentViewTranslations) => {
  for (const define of defineElements) define();
  const cancel = draw("ion-button", { id: `payment-cancel-${id}`, color: "medium" }, "Cancel");
  const title = draw("ion-title", {}, translations.connectorName);
  const note = draw(
    "ion-card",
    { color: "danger" },
    draw("ion-card-header", {}, draw("ion-card-title", {}, "Note:")),
    draw("ion-card-content", {}, ...notes.flatMap((line) => [line, draw("br", {})])),
  );
  const content = draw(
    "div",
    { className: "ion-page" },
    draw(
      "ion-header",
      {},
      draw("ion-toolbar", {}, draw("ion-buttons", { slot: "start" }, cancel), title),
    ),
    draw("ion-content", { className: "ion-padding" }, note),
  );
  // A tap beside the modal must not end a payment that still runs in the other window.
  const modal = await modalController.create({
    id,
    component: content,
    htmlAttributes: { "aria-label": translations.connectorName },
    animated: true,
    backdropDismiss: false,
  });
  // If the guest declines, nothing is dismissed, and the caller goes on watching the payment
  // window.
  cancel.addEventListener("click", () => {
    if (confirm(translations.closeWarningMessage))
      void modal.dismiss(undefined, PaymentViewEvent.ViewDismissed);
  });
  return modal;
};
