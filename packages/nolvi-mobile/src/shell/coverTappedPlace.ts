import { whenPainted } from "ulk-ui/frame";
import "./coverTappedPlace.css";

/** In milliseconds, from when the guest sees that the dialog has gone. */
const pause = 200;

/**
 * On a slow phone, guests tap on a dialog's button again before they see it close, and would press what stands below
 * as soon as it has gone. So the place of their first tap stays covered a moment longer. A tap on any other counts.
 */
export const coverTappedPlace = () => {
  let lastTap = { clientX: 0, clientY: 0 };
  let closingTap = lastTap;
  const cover = async () => {
    const element = document.createElement("div");
    element.className = "nm-tapped-place";
    element.style.left = `${closingTap.clientX}px`;
    element.style.top = `${closingTap.clientY}px`;
    document.body.append(element);
    await whenPainted();
    setTimeout(() => element.remove(), pause);
  };
  document.addEventListener("pointerdown", (tap) => (lastTap = tap), true);
  for (const overlay of ["Modal", "Alert"]) {
    document.addEventListener(`ion${overlay}WillDismiss`, () => (closingTap = lastTap));
    document.addEventListener(`ion${overlay}DidDismiss`, () => void cover());
  }
};
