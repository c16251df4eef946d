import { useIonRouter } from "@ionic/react";
import { useEffect, useEffectEvent } from "react";
import { focusHeading } from "../navigation/focusHeading.ts";
import { outletId } from "./useUnmountLeftPages.ts";

/** Focusing one of these on the way back would open the phone's keyboard. */
const textFields = "textarea, input:not([type='checkbox']):not([type='radio'])";

const dismissals = ["ionAlertDidDismiss", "ionModalDidDismiss"];

/**
 * Moves the focus with the navigation: to the heading of a page that opens, and on the way back to where
 * it was. Screen readers and the Tab key continue from there.
 */
export const useFocusPages = () => {
  const { routeAction, lastPathname } = useIonRouter().routeInfo;
  const focusPage = useEffectEvent((page: HTMLElement, lastFocused?: HTMLElement) => {
    if (lastPathname === undefined || page.contains(document.activeElement)) return;
    const canReturn =
      routeAction === "pop" && lastFocused?.isConnected && !lastFocused.matches(textFields);
    const target = canReturn ? lastFocused : page.querySelector("h1");
    target?.focus({ preventScroll: true });
  });
  useEffect(() => {
    const lastFocused = new WeakMap<Element, HTMLElement>();
    const onFocus = ({ target }: FocusEvent) => {
      const element = target as HTMLElement;
      const page = element.closest(".ion-page");
      if (page) lastFocused.set(page, element);
    };
    const onEnter = ({ target }: Event) => {
      const page = target as HTMLElement;
      // Modals enter too, and place the focus themselves.
      if (page.parentElement?.id === outletId) focusPage(page, lastFocused.get(page));
    };
    /** What had the focus before the dialog may be gone, or on a page that another has covered since. */
    const onDismiss = () =>
      // After Ionic has tried to return the focus.
      setTimeout(focusHeading);
    document.addEventListener("focusin", onFocus);
    document.addEventListener("ionViewDidEnter", onEnter, true);
    for (const event of dismissals) document.addEventListener(event, onDismiss);
    return () => {
      document.removeEventListener("focusin", onFocus);
      document.removeEventListener("ionViewDidEnter", onEnter, true);
      for (const event of dismissals) document.removeEventListener(event, onDismiss);
    };
  }, []);
};
