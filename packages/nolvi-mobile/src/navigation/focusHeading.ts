import { shownPage } from "./lifecycle.ts";

/** For when what had the focus is gone: screen readers and the Tab key continue from the top of the page. */
export const focusHeading = () => {
  if (document.activeElement !== document.body) return;
  document
    .querySelector<HTMLElement>(`ion-router-outlet > ${shownPage} h1`)
    ?.focus({ preventScroll: true });
};
