/*
 * Lays out an order and its child orders as the slides of a carousel, the main order first.
 * `LateCarouselEngine` works on the viewport and hands its engine to `setEngine`;
 * `useCarouselState` derives the selected index and the scroll functions from it, and these drive
 * the heading, the buttons and the visible slide. A single order gets neither buttons nor an
 * engine.
 */
import type { EmblaCarouselType } from "embla-carousel";
import { useRef, useState } from "react";
import { isCompletedStandardOrder } from "ulk-domain/order/lifecycle";
import { Button } from "../../basics/button/Button.tsx";
import { LateCarouselEngine } from "../../basics/carousel/LateCarouselEngine.ts";
import { useCarouselState } from "../../basics/carousel/useCarouselState.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAccessibilityText, useAssets, useI18n } from "../../frame/useUlkContext.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { CompletedOrderSection } from "../section/CompletedOrderSection.tsx";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderCustomerDetails } from "./CompletedOrderCustomerDetails.tsx";
import { CompletedOrderDetails } from "./CompletedOrderDetails.tsx";
import "./CompletedOrderDetailList.css";

const css = cssBlock("wx-completed-order-detail-list");

/**
 * Defined outside the component so that every draw passes the same object and the options do not
 * appear to have changed.
 */
const carouselOptions = { slidesToScroll: 1 };

/** The order and those that have added food to it, one beside the other. */
export const CompletedOrderDetailList = () => {
  const { order, childOrders, config, displayText } = useCompletedOrderComponent();
  const assets = useAssets();
  const ariaLabels = useAccessibilityText();
  const i18n = useI18n();
  const viewport = useRef<HTMLDivElement>(null);
  // Undefined until the engine has been created, and it stays so for a single order. The selected
  // index must be 0 in that case, or the only slide would be inert.
  const [engine, setEngine] = useState<EmblaCarouselType>();
  const carousel = useCarouselState(engine);

  // The position in this list is also the index of the slide, which `showOrder` and `isShown` rely
  // on.
  const orders = [order, ...childOrders];
  const hasSeveral = orders.length > 1;
  // Lets one slide bring another into view by its order id: the second child order is at index 2.
  // The id must belong to one of these orders, since `findIndex` returns -1 for any other.
  const showOrder = (orderId: string) =>
    carousel.scrollTo(orders.findIndex(({ id }) => id === orderId));
  // Decides where the identifier appears: within each slide for a standard order, otherwise once
  // in the section around them. The type of the main order settles this for all slides.
  const isStandard = isCompletedStandardOrder(order);
  // The index counts from 0 but the heading from 1, so the second of three orders is given as 2
  // and 3.
  const heading = hasSeveral
    ? i18n.template(displayText.orderDetailsListHeadingFormat, {
        orderIndex: carousel.selectedIndex + 1,
        orderCount: orders.length,
      })
    : displayText.orderDetailsHeading;
  return (
    <CompletedOrderSection
      className={css.block()}
      heading={heading}
      headingLevel={config.orderSectionHeadingLevel}
      order={order}
      showIdentifier={!isStandard}
    >
      <CompletedOrderCustomerDetails />
      {hasSeveral && (
        <div className={css.element("scroll-buttons")}>
          <Button
            color={ButtonColor.Tertiary}
            iconOnly
            iconName={assets.carouselPreviousButtonIconName}
            label={ariaLabels.carouselPreviousButtonAriaLabel}
            disabled={carousel.scrollPreviousDisabled}
            onClick={carousel.scrollPrevious}
          />
          <Button
            color={ButtonColor.Tertiary}
            iconOnly
            iconName={assets.carouselNextButtonIconName}
            label={ariaLabels.carouselNextButtonAriaLabel}
            disabled={carousel.scrollNextDisabled}
            onClick={carousel.scrollNext}
          />
        </div>
      )}
      <div ref={viewport} className={css.element("carousel")}>
        <ul className={css.element("list")}>
          {orders.map((one, index) => {
            // All slides stay in the document. `inert` keeps the buttons of the hidden ones out of
            // reach of the keyboard and of screen readers.
            const isShown = index === carousel.selectedIndex;
            return (
              <li key={one.id} className={css.element("item", { isShown })} inert={!isShown}>
                <CompletedOrderDetails
                  order={one}
                  showIdentifier={isStandard}
                  onShowOrder={showOrder}
                />
              </li>
            );
          })}
        </ul>
      </div>
      {hasSeveral && (
        <LateCarouselEngine
          viewport={viewport}
          options={carouselOptions}
          scrollsWithWheel
          onChanged={setEngine}
        />
      )}
    </CompletedOrderSection>
  );
};
CompletedOrderDetailList.displayName = "CompletedOrderDetailList";
