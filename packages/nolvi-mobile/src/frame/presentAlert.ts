import type { AlertOptions } from "@ionic/core";

const load = () => import("./createAlert.ts");

const show = async (options: AlertOptions) => {
  const alert = await (await load()).createAlert(options);
  await alert.present();
  return (await alert.onDidDismiss()).role;
};

let shown: ReturnType<typeof show> | undefined;

/**
 * Shows an alert over the whole app, and resolves with the role of the tapped button. A second call
 * while it is open gets the same result.
 */
export const presentAlert = (options: AlertOptions) => {
  shown ??= show(options).finally(() => {
    shown = undefined;
  });
  return shown;
};

/** In the alert that is open. It is read out at once. */
export const setAlertMessage = (message: string) => {
  const alert = document.querySelector("ion-alert");
  alert?.querySelector(".alert-message")?.setAttribute("role", "alert");
  if (alert) alert.message = message;
};
