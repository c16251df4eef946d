import { whenPainted } from "ulk-ui/frame";
import "./coverTappedPlace.css";

/** In milliseconds, from when the guest sees that the dialog has opened or gone. */
const pause = 200;

/**
 * Guests who tap twice would answer a dialog that their first tap has opened, unread. On a slow phone, they also tap on
 * a dialog's button again before they see it close, and would press what stands below as soon as it has gone. So the
 * place of their first tap stays covered a moment longer. A tap on any other counts.
 */
export const coverTappedPlace = () => {
  let lastTap = { clientX: 0, clientY: 0 };
  let closingTap = lastTap;
  const cover = async ({ clientX, clientY }: typeof lastTap) => {
    const element = document.createElement("div");
    element.className = "nm-tapped-place";
    element.style.left = `${clientX}px`;
    element.style.top = `${clientY}px`;
    // The focus stays in the dialog. And a tap hits what lies below the finger when it ends: the cover may have gone by
    // then. Only a swipe that has begun to scroll can't be cancelled, and shouldn't be.
    for (const press of ["mousedown", "touchend"])
      element.addEventListener(press, (event) => event.cancelable && event.preventDefault());
    document.body.append(element);
    await whenPainted();
    setTimeout(() => element.remove(), pause);
  };
  document.addEventListener("pointerdown", (tap) => (lastTap = tap), true);
  for (const overlay of ["Modal", "Alert"]) {
    document.addEventListener(`ion${overlay}WillPresent`, () => void cover(lastTap));
    document.addEventListener(`ion${overlay}WillDismiss`, () => (closingTap = lastTap));
    document.addEventListener(`ion${overlay}DidDismiss`, () => void cover(closingTap));
  }
};
