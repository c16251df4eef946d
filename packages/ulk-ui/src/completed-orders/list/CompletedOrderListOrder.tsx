/*
 * Renders one group of orders as a ticket that links to the parent order. The parent decides what
 * the ticket is about: its first visit supplies the film title, showtime and thumbnail, and
 * without a visit a general heading and item pictures or a subscription logo step in. The child
 * orders only add to the item lines, the order count and the total price. Data and settings come
 * from the list's context, so the ticket has to be rendered inside the list.
 */
import { CompletedOrderListType } from "ulk-domain/order/completion";
import type { CompletedOrderListGroup } from "ulk-domain/order/completion";
import { getOrderItemLines, isOrderFullyRefunded } from "ulk-domain/order/contents";
import { hasExpiresAtPassed, isStandardOrder } from "ulk-domain/order/lifecycle";
import { cdnClient } from "ulk-domain/media";
import { Heading } from "../../basics/heading/Heading.tsx";
import { Image } from "../../basics/image/Image.tsx";
import { Link } from "../../basics/link/Link.tsx";
import "../../basics/ticket-stub/ticketShape.css";
import { FilmThumbnailUI } from "../../browsing/films/thumbnail/FilmThumbnailUI.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { OrderItemImageList } from "../item-images/OrderItemImageList.tsx";
import { useCompletedOrderListComponent } from "./CompletedOrderListContext.ts";
import { CompletedOrderListOrderStatusIndicator } from "./CompletedOrderListOrderStatusIndicator.tsx";
import { CompletedOrderListOrderSummary } from "./CompletedOrderListOrderSummary.tsx";
import {
  getDetailsHeading,
  getFirstVisit,
  getHeadingWithoutFilm,
  getTotalPrice,
} from "./describeOrder.ts";
import type { Visit } from "./describeOrder.ts";
import "./CompletedOrderListOrder.css";

const css = cssBlock("wx-completed-order-list-order");

const ShowtimeLine = ({ visit: { showtime } }: { visit: Visit }) => {
  const { displayText, data } = useCompletedOrderListComponent();
  // The time is shown in the zone of the site, not of the guest's device. If the site is not in
  // the map, the zone stays undefined.
  const { ianaTimeZoneName } = data.relatedData.sites.getOptional(showtime.siteId) ?? {};
  const text = useI18n().template(
    displayText.showtimeStartsAtFormat,
    { startsAt: showtime.schedule.startsAt },
    { date: { ianaTimeZoneName } },
  );
  // Splits after the last comma, as the first group is greedy: "Sat Mar 7, 8:30 pm" becomes "Sat
  // Mar 7, " and "8:30 pm". A custom format without a comma and space does not match, so day falls
  // back to the whole text and hour stays undefined.
  const [, day = text, hour] = /^(.+, )(.+)$/.exec(text) ?? [];
  return (
    <span className={css.element("showtime")}>
      {day}
      {hour && <span className={css.element("hour")}>{hour}</span>}
    </span>
  );
};
ShowtimeLine.displayName = "ShowtimeLine";

const Picture = ({ visit, isDisabled, subscriptionId }: PictureProps) => {
  const { config, cdnOptions } = useCompletedOrderListComponent();
  const mediaType = config.filmThumbnailMediaType;
  // A visit goes before a subscription, so an order that has both shows the film.
  if (visit)
    return (
      <div className={css.element("thumbnail", { mediaType })}>
        <FilmThumbnailUI
          film={visit.film}
          config={{ mediaType, showWatchlistButton: false, isDisabled }}
          cdnOptions={cdnOptions}
          events={{}}
        />
      </div>
    );
  if (!subscriptionId) return null;
  const logo = cdnClient.instance.loyaltySubscription(subscriptionId);
  // The empty alt marks the logo as decoration, since the ticket's heading already says what kind
  // of order it is.
  return (
    <div className={css.element("subscription-logo", { mediaType })}>
      <Image src={logo.image(cdnOptions.subscriptionLogo)} alt="" />
    </div>
  );
};
Picture.displayName = "Picture";

interface PictureProps {
  visit: Visit | undefined;
  subscriptionId: string | undefined;
  isDisabled: boolean;
}

/** An order as a ticket: what it is for above the tear line, what it holds below. */
export const CompletedOrderListOrder = (group: CompletedOrderListGroup) => {
  const { parentOrder, childOrders, isUpNext } = group;
  const { config, displayText, cdnOptions, data, events } = useCompletedOrderListComponent();
  const { relatedData } = data;
  const i18n = useI18n();
  // Undefined for an order without a film to show. The heading, the showtime line, the item
  // pictures and the thumbnail all depend on it.
  const visit = getFirstVisit(parentOrder, relatedData);
  const orders = [parentOrder, ...childOrders];
  // Looks at the parent alone. A refunded child order does not disable the ticket.
  const isRefunded = isOrderFullyRefunded(parentOrder);
  // Collects the lines of the parent and then of its children. The flag follows the parent's
  // refund state for all of them, so a child order is read with the same flag as its parent.
  const itemLines = orders.flatMap((order) => getOrderItemLines(order, !isRefunded));
  // One of these is enough. The last check covers an order that expires while it still stands in a
  // list of active ones.
  const isDisabled =
    isRefunded ||
    config.listType === CompletedOrderListType.Expired ||
    hasExpiresAtPassed(parentOrder);
  // Undefined if the config has no factory or the factory returns nothing for this order.
  const href = config.orderUrlFactory?.(parentOrder);
  // A missing address makes the ticket itself look disabled, but not its picture or summary, which
  // follow isDisabled alone. The order count includes the parent and stops at a shared value: 1
  // and 2 are kept, while 3 and 7 both give "3-or-more".
  const modifiers = {
    disabled: isDisabled || !href,
    orderCount: orders.length < 3 ? String(orders.length) : "3-or-more",
  };
  // The click handler is passed on only if the list has one, and it receives the parent order even
  // when the ticket also holds child orders. Items get their pictures only without a visit; next
  // to a film they show up just as a number in the summary.
  return (
    <Link
      className={css.block(modifiers)}
      href={href}
      onClick={events.onOrderClicked && (() => events.onOrderClicked?.(parentOrder))}
    >
      {isUpNext && config.showUpNextOrderStatus && isStandardOrder(parentOrder) && visit && (
        <CompletedOrderListOrderStatusIndicator {...visit} />
      )}
      <Heading level={config.orderHeadingLevel} className={css.element("heading")}>
        {visit
          ? i18n.translatable(visit.film.title)
          : getHeadingWithoutFilm(parentOrder, displayText)}
      </Heading>
      <div className={css.element("details")}>
        <span className={css.element("details-heading")}>
          {getDetailsHeading(parentOrder, relatedData, i18n)}
        </span>
        {visit && <ShowtimeLine visit={visit} />}
        {!visit && itemLines.length > 0 && (
          <OrderItemImageList
            className={css.element("image-list")}
            itemLines={itemLines}
            orderRelatedItemMap={relatedData.items}
            cdnOptions={cdnOptions.itemImage}
            isDisabled={isDisabled}
          />
        )}
      </div>
      <div className={css.element("summary")}>
        <CompletedOrderListOrderSummary
          parentOrder={parentOrder}
          itemCount={itemLines.length}
          orderCount={orders.length}
          totalPrice={getTotalPrice(group)}
          isDisabled={isDisabled}
        />
      </div>
      <Picture
        visit={visit}
        isDisabled={isDisabled}
        subscriptionId={parentOrder.subscription?.subscriptionId}
      />
    </Link>
  );
};
CompletedOrderListOrder.displayName = "CompletedOrderListOrder";
