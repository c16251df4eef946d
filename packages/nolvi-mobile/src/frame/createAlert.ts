/*
 * Creates an Ionic alert with a prepared heading; the caller still has to present it.
 */
import type { AlertOptions } from "@ionic/core";
import { alertController } from "@ionic/core/components";
import { defineCustomElement } from "@ionic/core/components/ion-alert.js";
import { buildAlertHeading } from "./buildAlertHeading.ts";
import "./alert.css";

export const createAlert = (options: AlertOptions) => {
  defineCustomElement();
  // The heading comes last, so its header replaces the given one, even with undefined.
  return alertController.create({ ...options, ...buildAlertHeading(options.header) });
};
