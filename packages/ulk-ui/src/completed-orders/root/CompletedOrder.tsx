/*
 * Draws the ticket for the order that the query context has loaded. CompletedOrder joins the
 * loaded data and its own settings into one context value, from which the parts below take what
 * they need instead of getting props. The banner comes first, then the summary, and the remaining
 * blocks once the screen is painted. Failures stay small: a broken banner leaves the bare barcode,
 * and a broken block leaves its neighbours. Only an order of an unsupported type stops the whole
 * ticket.
 */
import { useScroll } from "motion/react";
import { useMemo, useRef } from "react";
import type { ComponentType, RefObject } from "react";
import { isStandardOrGiftShopOrder } from "ulk-domain/order/lifecycle";
import type { Order } from "ulk-domain/sales-api/contract";
import { ComponentErrorBoundary } from "../../basics/public-component/ComponentErrorBoundary.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useIsPainted } from "../../frame/hooks/useIsPainted.ts";
import { OptionalPart } from "../../frame/OptionalPart.tsx";
import { OrderRecordsContext } from "../../order/line/OrderRecordsContext.ts";
import { CompletedOrderAddFoodActionButton } from "../add-food/CompletedOrderAddFoodActionButton.tsx";
import { CompletedOrderItemDeliveryList } from "../deliveries/CompletedOrderItemDeliveryList.tsx";
import { CompletedOrderDetailList } from "../details/CompletedOrderDetailList.tsx";
import { useCompletedOrderQueryContext } from "../query/CompletedOrderQueryContext.ts";
import {
  completedOrderDefaults,
  completedOrderSchema,
} from "../settings/CompletedOrder.defaults.ts";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";
import { CompletedOrderComponentContext } from "../settings/CompletedOrderComponentContext.ts";
import { CompletedOrderSummary } from "../summary/CompletedOrderSummary.tsx";
import { CompletedOrderBarcode } from "../ticket/CompletedOrderBarcode.tsx";
import { CompletedOrderHeroBanner } from "../ticket/CompletedOrderHeroBanner.tsx";
import { CompletedOrderAddToWalletButton } from "../wallet/CompletedOrderAddToWalletButton.tsx";
import "./CompletedOrder.css";

const css = cssBlock("wx-completed-order");

/** If one of them fails, the ticket can still be used. */
const Blocks = ({ list }: { list: readonly ComponentType[] }) =>
  list.map((Block) => (
    <ComponentErrorBoundary key={Block.displayName}>
      <Block />
    </ComponentErrorBoundary>
  ));
// Blocks uses this property of its entries as the React key, so each listed component needs a
// displayName of its own.
Blocks.displayName = "Blocks";

const firstBlocks = [CompletedOrderSummary];
/**
 * Drawn in this order, from top to bottom.
 */
const laterBlocks = [
  CompletedOrderItemDeliveryList,
  CompletedOrderAddFoodActionButton,
  CompletedOrderAddToWalletButton,
  CompletedOrderDetailList,
];

/** They lie below the screen, and a guest at the door doesn't wait for them. */
const LaterBlocks = () => useIsPainted() && <Blocks list={laterBlocks} />;
LaterBlocks.displayName = "LaterBlocks";

/** Follows the window from the top of the ticket to its middle. */
const ScrolledHeroBanner = ({ ticket }: { ticket: RefObject<HTMLElement | null> }) => {
  // Progress is 0 when the ticket's top meets the window's top and 1 when its middle does: for a
  // ticket 1600 pixels high, 400 pixels of scrolling give 0.5. The hook sits in a component of its
  // own because it is wanted only when no scrollYProgress was passed, and hooks can't be called
  // conditionally.
  const scroll = useScroll({ target: ticket, offset: ["start start", "center start"] });
  return <CompletedOrderHeroBanner scrollYProgress={scroll.scrollYProgress} />;
};
ScrolledHeroBanner.displayName = "ScrolledHeroBanner";

const assertCanBeShown = (order: Order) => {
  // After the check TypeScript takes the order for never, so the cast is needed to name its type
  // in the message.
  if (!isStandardOrGiftShopOrder(order))
    throw new Error(`Cannot render CompletedOrder for order of type: "${(order as Order).type}"`);
};

/** The live ticket, inside of a `CompletedOrderContext`. */
export const CompletedOrder = (props: CompletedOrderProps) => {
  const { config, displayText, assets, cdnOptions, events, scrollYProgress } = props;
  const loaded = useCompletedOrderQueryContext();
  // Goes to the outermost element, whose height ScrolledHeroBanner measures.
  const root = useRef<HTMLDivElement>(null);
  // A new object on each drawing would redraw every reader of the context. It stays the same as
  // long as its members do, so whoever passes config or events should keep them stable.
  // scrollYProgress is left out, as only the banner gets it.
  const value = useMemo(
    () => ({ ...loaded, config, displayText, assets, cdnOptions, events }),
    [loaded, config, displayText, assets, cdnOptions, events],
  );
  // Runs before anything is returned, so no half-filled ticket appears for such an order.
  assertCanBeShown(loaded.order);
  return (
    <CompletedOrderComponentContext value={value}>
      <OrderRecordsContext value={loaded.relatedData}>
        <div ref={root} className={css.block()}>
          <OptionalPart fallback={<CompletedOrderBarcode />}>
            {scrollYProgress ? (
              <CompletedOrderHeroBanner scrollYProgress={scrollYProgress} />
            ) : (
              <ScrolledHeroBanner ticket={root} />
            )}
          </OptionalPart>
          <div className={css.element("wrapper")}>
            <Blocks list={firstBlocks} />
            <LaterBlocks />
          </div>
        </div>
      </OrderRecordsContext>
    </CompletedOrderComponentContext>
  );
};
CompletedOrder.displayName = "CompletedOrder";

/**
 * CompletedOrder itself requires all its settings; this form can be used with few or none, as
 * completedOrderDefaults goes along.
 */
export const WexelCompletedOrderComponent = publicComponent(
  CompletedOrder,
  completedOrderDefaults,
  completedOrderSchema,
);
