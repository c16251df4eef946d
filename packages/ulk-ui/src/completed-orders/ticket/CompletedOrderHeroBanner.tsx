import { useTransform } from "motion/react";
import type { MotionValue } from "motion/react";
import { motion as m } from "motion/react-sync";
import { isActiveOrUnpaidOrderStatus } from "ulk-domain/order/completion";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useIsPainted } from "../../frame/hooks/useIsPainted.ts";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderBackgroundLoadingIndicator } from "./CompletedOrderBackgroundLoadingIndicator.tsx";
import { CompletedOrderHeroBannerContent } from "./CompletedOrderHeroBannerContent.tsx";
import { getBackdrops } from "./getBackdrops.ts";
import { toCssUrl } from "./toCssUrl.ts";
import "./CompletedOrderHeroBanner.css";

const css = cssBlock("wx-completed-order-hero-banner");

/** The upper part of the ticket, which is shown at the door. */
export const CompletedOrderHeroBanner = (props: { scrollYProgress: MotionValue<number> }) => {
  const { order, state, cdnOptions } = useCompletedOrderComponent();
  const { enableAnimations } = useAnimationConfig();
  const scrolled = useTransform(props.scrollYProgress, [0, 0.5], [0, 1]);
  const scale = useTransform(scrolled, [0, 1], [1, 1.1]);
  const y = useTransform(scrolled, [0, 1], ["0%", "5%"]);
  // Much cheaper than a filter, and looks the same.
  const shade = useTransform(scrolled, [0, 1], [0, 0.35]);

  const disabled = !isActiveOrUnpaidOrderStatus(state.orderStatus);
  const [first, ...others] = getBackdrops(order, state, cdnOptions).map(toCssUrl);
  // The others replace it if it can't be loaded.
  const backgroundImage = [first, ...(useIsPainted() ? others : [])].join(", ");
  return (
    <div
      className={css.block({
        disabled,
        orderType: order.type,
        withPicture: backgroundImage !== "",
      })}
    >
      <div className={css.element("background-wrapper")}>
        <m.div
          className={css.element("background", { disabled })}
          style={enableAnimations ? { backgroundImage, scale, y } : { backgroundImage }}
        />
        <m.div className={css.element("shade")} style={{ opacity: shade }} />
      </div>
      <CompletedOrderBackgroundLoadingIndicator />
      <CompletedOrderHeroBannerContent
        scrollYTransform={scrolled}
        enableAnimations={enableAnimations}
      />
    </div>
  );
};
CompletedOrderHeroBanner.displayName = "CompletedOrderHeroBanner";
