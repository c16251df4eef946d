import { Carousel } from "../../basics/carousel/Carousel.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { CompletedOrderListMode } from "./CompletedOrderList.defaults.ts";
import "./CompletedOrderList.css";

interface CompletedOrderListSkeletonProps {
  mode: CompletedOrderListMode;
  maximumOrders?: number;
}

const css = cssBlock("wx-completed-order-list");
const listCss = cssBlock("wx-completed-order-list-list");
const carouselCss = cssBlock("wx-completed-order-list-carousel");

/**
 * Used if the caller leaves out maximumOrders.
 */
const usualOrders = 3;

export const CompletedOrderListSkeleton = (props: CompletedOrderListSkeletonProps) => {
  const { mode, maximumOrders = usualOrders } = props;
  const isList = mode === CompletedOrderListMode.List;
  // A mode other than List falls to the carousel, here and in the markup below.
  const itemCss = isList ? listCss : carouselCss;
  // With maximumOrders 2 this makes two empty items, with 0 none. The index is enough as a key, as
  // the items are all alike.
  const items = Array.from({ length: maximumOrders }, (_, index) => (
    <li key={index} className={itemCss.element("list-item", { skeleton: true }, "wx-skeleton")} />
  ));
  return (
    <div className={css.block({ skeleton: true })} aria-hidden>
      {isList ? (
        <ul className={listCss.element("list")}>{items}</ul>
      ) : (
        <div className={carouselCss.block()}>
          <Carousel disabled>{items}</Carousel>
        </div>
      )}
    </div>
  );
};
CompletedOrderListSkeleton.displayName = "CompletedOrderListSkeleton";
