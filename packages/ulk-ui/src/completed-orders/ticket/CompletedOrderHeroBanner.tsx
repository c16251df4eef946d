/*
 * Draws the upper part of the ticket in layers: a backdrop with a shade over it, a loading
 * indicator, and then the content. The scroll progress goes straight from the motion value into a
 * CSS variable of the root element, so scrolling doesn't render the component again. The order's
 * status and type reach the styles as modifiers.
 */
import type { MotionValue } from "motion/react";
import { useEffect, useRef } from "react";
import { isActiveOrUnpaidOrderStatus } from "ulk-domain/order/completion";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useIsPainted } from "../../frame/hooks/useIsPainted.ts";
import { OptionalPart } from "../../frame/OptionalPart.tsx";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderBackgroundLoadingIndicator } from "./CompletedOrderBackgroundLoadingIndicator.tsx";
import { CompletedOrderHeroBannerContent } from "./CompletedOrderHeroBannerContent.tsx";
import { getBackdrops } from "./getBackdrops.ts";
import { toCssUrl } from "./toCssUrl.ts";
import "./CompletedOrderHeroBanner.css";

const css = cssBlock("wx-completed-order-hero-banner");

/** Sets `--scrolled` for the styles of an element: from 0, at the top of the page, to 1. */
const useScrolledVariable = (scrollYProgress: MotionValue<number>) => {
  const element = useRef<HTMLDivElement>(null);
  useEffect(() => {
    // The value rises twice as fast as the progress and stops at 1: a progress of 0.25 gives 0.5,
    // and from 0.5 on it stays 1.
    const follow = (progress: number) =>
      element.current?.style.setProperty("--scrolled", String(Math.min(progress * 2, 1)));
    // The event only tells of later changes, so without this the variable would be unset until the
    // guest scrolls.
    follow(scrollYProgress.get());
    // `on` returns the function that ends the subscription, which serves as the cleanup of the
    // effect.
    return scrollYProgress.on("change", follow);
  }, [scrollYProgress]);
  return element;
};

const Background = () => {
  const { order, state, cdnOptions } = useCompletedOrderComponent();
  const isPainted = useIsPainted();
  // CSS paints the first picture of a list on top, so the order of getBackdrops is also the order
  // of preference. Until `isPainted` is true only the first is named, which gives the browser no
  // reason to fetch the others yet.
  const [first, ...others] = getBackdrops(order, state, cdnOptions).map(toCssUrl);
  if (!first) return null;
  const disabled = !isActiveOrUnpaidOrderStatus(state.orderStatus);
  // The others replace it if it can't be loaded.
  const backgroundImage = [first, ...(isPainted ? others : [])].join(", ");
  return <div className={css.element("background", { disabled })} style={{ backgroundImage }} />;
};
Background.displayName = "Background";

/** The upper part of the ticket, which is shown at the door. */
export const CompletedOrderHeroBanner = (props: { scrollYProgress: MotionValue<number> }) => {
  const { order, state } = useCompletedOrderComponent();
  const { enableAnimations } = useAnimationConfig();
  return (
    <div
      ref={useScrolledVariable(props.scrollYProgress)}
      className={css.block({
        disabled: !isActiveOrUnpaidOrderStatus(state.orderStatus),
        isMoving: enableAnimations,
        orderType: order.type,
      })}
    >
      <div className={css.element("background-wrapper")}>
        <OptionalPart>
          <Background />
        </OptionalPart>
        <div className={css.element("shade")} />
      </div>
      <OptionalPart>
        <CompletedOrderBackgroundLoadingIndicator />
      </OptionalPart>
      <CompletedOrderHeroBannerContent />
    </div>
  );
};
CompletedOrderHeroBanner.displayName = "CompletedOrderHeroBanner";
