import type { ReactNode } from "react";
import { isCompletedStandardOrder } from "ulk-domain/order/lifecycle";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderSurvey } from "../survey/CompletedOrderSurvey.tsx";
import { CompletedOrderBarcode } from "./CompletedOrderBarcode.tsx";
import { CompletedOrderStatusIndicator } from "./CompletedOrderStatusIndicator.tsx";

const css = cssBlock("wx-completed-order-hero-banner-content");

const place = (content: ReactNode) => <div className={css.block()}>{content}</div>;
const placeSurvey = (survey: ReactNode) => (
  <>
    <div className={css.element("shade")} />
    {place(survey)}
  </>
);

/** The barcode and what happens next, or later the survey. */
export const CompletedOrderHeroBannerContent = () => {
  const { order } = useCompletedOrderComponent();
  return (
    <CompletedOrderSurvey place={placeSurvey}>
      {place(<CompletedOrderBarcode />)}
      {isCompletedStandardOrder(order) && <CompletedOrderStatusIndicator />}
    </CompletedOrderSurvey>
  );
};
CompletedOrderHeroBannerContent.displayName = "CompletedOrderHeroBannerContent";
