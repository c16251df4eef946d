const openOverlays = "ion-alert:not(.overlay-hidden), ion-modal:not(.overlay-hidden)";

/** Dialogs, and what lies under the open menu or cart. */
const covers = `${openOverlays}, .wx-modal, .nm-backdrop:not(.nm-backdrop--is-disabled)`;

/** Whether something lies over the pages that the guest has to close or answer first. */
export const isPageCovered = () => document.querySelector(covers) !== null;

/** The alert or modal on top of all others. */
export const findOpenOverlay = () =>
  [...document.querySelectorAll<HTMLIonAlertElement | HTMLIonModalElement>(openOverlays)].pop();

/** Ionic only closes what a tap beside it closes too. A question that needs an answer stays. */
export const cancelQuestion = (overlay: NonNullable<ReturnType<typeof findOpenOverlay>>) => {
  if (overlay.matches(".nm-confirmation-modal--is-cancellable"))
    void overlay.dismiss(undefined, "cancel");
};
