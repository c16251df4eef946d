import { useTransform } from "motion/react";
import type { MotionValue } from "motion/react";
import { motion as m } from "motion/react-sync";
import type { ReactNode } from "react";
import { isCompletedStandardOrder } from "ulk-domain/order/lifecycle";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderSurvey } from "../survey/CompletedOrderSurvey.tsx";
import { CompletedOrderBarcode } from "./CompletedOrderBarcode.tsx";
import { CompletedOrderStatusIndicator } from "./CompletedOrderStatusIndicator.tsx";

interface CompletedOrderHeroBannerContentProps {
  /** From 0, at the top of the page, to 1. */
  scrollYTransform: MotionValue<number>;
  enableAnimations: boolean;
}

const css = cssBlock("wx-completed-order-hero-banner-content");

/** The barcode and what happens next, or later the survey. */
export const CompletedOrderHeroBannerContent = (props: CompletedOrderHeroBannerContentProps) => {
  const { scrollYTransform, enableAnimations } = props;
  const { order } = useCompletedOrderComponent();
  const scale = useTransform(scrollYTransform, [0, 1], [1, 0.85]);
  const y = useTransform(scrollYTransform, [0, 1], ["0%", "10%"]);
  const moveWithScroll = (content: ReactNode) => (
    <m.div className={css.block()} style={enableAnimations ? { scale, y } : undefined}>
      {content}
    </m.div>
  );
  const placeSurvey = (survey: ReactNode) => (
    <>
      <div className={css.element("shade")} />
      {moveWithScroll(survey)}
    </>
  );
  return (
    <CompletedOrderSurvey place={placeSurvey}>
      {moveWithScroll(<CompletedOrderBarcode />)}
      {isCompletedStandardOrder(order) && <CompletedOrderStatusIndicator />}
    </CompletedOrderSurvey>
  );
};
CompletedOrderHeroBannerContent.displayName = "CompletedOrderHeroBannerContent";
