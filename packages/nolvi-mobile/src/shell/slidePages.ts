import { createAnimation, getConfig } from "@ionic/react";
import type { AnimationBuilder } from "@ionic/react";
import { isMotionReduced } from "ulk-ui/frame";

/** In milliseconds. */
const slideTime = 250;

const slide: AnimationBuilder = (_outlet, { enteringEl, leavingEl, direction }) => {
  const isBack = direction === "back";
  const [upper, lower] = isBack ? [leavingEl, enteringEl] : [enteringEl, leavingEl];
  const move = (page: Element | undefined, away: string) => {
    const [from, to] = page === enteringEl ? [away, "none"] : ["none", away];
    return createAnimation()
      .addElement(page ?? [])
      .fromTo("transform", from, to);
  };
  return createAnimation()
    .addElement(enteringEl)
    .beforeRemoveClass("ion-page-invisible")
    .duration(isMotionReduced() ? 0 : slideTime)
    .easing("cubic-bezier(0.2, 0.8, 0.2, 1)")
    .addAnimation([
      // A new page is nearly in place from the first frame on: on an old phone the next ones are late.
      move(upper, isBack ? "translateX(100%)" : "translateX(10%)"),
      move(lower, "translateX(-25%)"),
    ]);
};

/** A page slides in over the previous one, and out again on the way back. */
export const slidePages = () => getConfig()?.set("navAnimation", slide);
