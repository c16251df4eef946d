/*
 * Builds the ticket, which is the barcode with the status indicator, and hands it to the survey as
 * children. The same element is the fallback of the part around the survey, so the barcode doesn't
 * depend on the survey.
 */
import type { ReactNode } from "react";
import { isCompletedStandardOrder } from "ulk-domain/order/lifecycle";
import { cssBlock } from "../../frame/cssBlock.ts";
import { OptionalPart } from "../../frame/OptionalPart.tsx";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderSurvey } from "../survey/CompletedOrderSurvey.tsx";
import { CompletedOrderBarcode } from "./CompletedOrderBarcode.tsx";
import { CompletedOrderStatusIndicator } from "./CompletedOrderStatusIndicator.tsx";

const css = cssBlock("wx-completed-order-hero-banner-content");

/**
 * Barcode and survey share this block, so they stand in the same place.
 */
const place = (content: ReactNode) => <div className={css.block()}>{content}</div>;
/**
 * The survey gets this as a function, and so decides itself when the shade and the block are
 * drawn.
 */
const placeSurvey = (survey: ReactNode) => (
  <>
    <div className={css.element("shade")} />
    {place(survey)}
  </>
);

/** The barcode and what happens next, or later the survey. */
export const CompletedOrderHeroBannerContent = () => {
  const { order } = useCompletedOrderComponent();
  const ticket = (
    <>
      {place(<CompletedOrderBarcode />)}
      {isCompletedStandardOrder(order) && (
        <OptionalPart>
          <CompletedOrderStatusIndicator />
        </OptionalPart>
      )}
    </>
  );
  return (
    <OptionalPart fallback={ticket}>
      <CompletedOrderSurvey place={placeSurvey}>{ticket}</CompletedOrderSurvey>
    </OptionalPart>
  );
};
CompletedOrderHeroBannerContent.displayName = "CompletedOrderHeroBannerContent";
