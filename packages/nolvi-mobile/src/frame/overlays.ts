/** React hides what belongs to a tab that isn't selected, also if it is open. */
const isOpen = ":not(.overlay-hidden):not([style*='display: none'])";

const openOverlays = `ion-alert${isOpen}, ion-modal${isOpen}`;

/** Of a dropdown, over everything else. */
const openList = ".wx-dropdown__popover";

/** Dialogs and lists, and what lies under the open menu or cart. */
const covers = `${openOverlays}, ${openList}, .wx-modal, .nm-backdrop:not(.nm-backdrop--is-disabled)`;

/** Whether something lies over the pages that the guest has to close or answer first. */
export const isPageCovered = () => document.querySelector(covers) !== null;

/** The alert or modal on top of all others. */
export const findOpenOverlay = () =>
  [...document.querySelectorAll<HTMLIonAlertElement | HTMLIonModalElement>(openOverlays)].pop();

export const findOpenList = () => document.querySelector(openList);

export const closeList = (list: Element) =>
  void list.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape", bubbles: true }));

/** Ionic only closes what a tap beside it closes too. A question that needs an answer stays. */
export const cancelQuestion = (overlay: NonNullable<ReturnType<typeof findOpenOverlay>>) => {
  if (overlay.matches(".nm-confirmation-modal--is-cancellable"))
    void overlay.dismiss(undefined, "cancel");
};
