import { shownPage } from "./lifecycle.ts";

/** Of the page that the guest sees. */
export const findHeading = () =>
  document.querySelector<HTMLElement>(`ion-router-outlet > ${shownPage} h1`);

/** For when what had the focus is gone: screen readers and the Tab key continue from the top of the page. */
export const focusHeading = () => {
  if (document.activeElement === document.body) findHeading()?.focus({ preventScroll: true });
};
