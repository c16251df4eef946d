/*
 * Shows the orders that the caller hands in; until there are records, a skeleton or the caller's
 * failure takes their place. The component loads no records itself, but starts a background
 * refresh of the stored guest orders, on mount and through useLoadOnReturn. A click prepares the
 * stored order first and then navigates to its page. The code for the refresh and for the
 * rehearsal of the first ticket is fetched only once the first page is shown, so neither holds up
 * the start.
 */
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { useEffect, useMemo } from "react";
import type { ComponentProps } from "react";
import { selectOrderList } from "ulk-domain/order/completion";
import { isStandardOrder } from "ulk-domain/order/lifecycle";
import type { CompletedOrderRecord, Order } from "ulk-domain/sales-api/contract";
import { Button, LoadFailure } from "ulk-ui/basics";
import {
  CompletedOrderListMode,
  CompletedOrderListSkeleton,
  showStoredCompletedOrder,
  WexelCompletedOrderListComponent,
} from "ulk-ui/completed-orders";
import { cssBlock, optionalComponent, whenFirstPageIsShown } from "ulk-ui/frame";
import {
  useNavigateToBookingsAndTransactions,
  useNavigateToCompletedOrder,
} from "../navigation/destinations.ts";
import {
  BookingListTab,
  CompletedOrderEntryType,
  fillRoutePath,
  GeneralRoutePath,
} from "../navigation/routePaths.ts";
import { useLoadOnReturn } from "../navigation/useLoadOnReturn.ts";
import { RequestNotificationsPermissionsModal } from "./RequestNotificationsPermissionsModal.tsx";
import { getKnownOrders } from "./storedOrders.ts";
import { useUpcomingOrderSettings } from "./reminders/useUpcomingOrderSettings.ts";
import "./MobileCompletedOrderList.css";

interface MobileCompletedOrderListProps {
  /** Undefined until they are loaded. */
  records?: readonly CompletedOrderRecord[];
  /** Shown in place of records that can't be loaded. */
  failure?: Pick<ComponentProps<typeof LoadFailure>, "isRetrying" | "onRetry">;
  listMode: CompletedOrderListMode;
  showAllOrdersButton?: boolean;
  showNoOrdersMessage?: boolean;
  /**
   * Limits what the skeleton and the list are told to show. The selection itself isn't cut, so the
   * question about reminders counts all its orders.
   */
  maximumOrders?: number;
}

const css = cssBlock("nm-completed-order-list");

const { Browsing } = CompletedOrderEntryType;

/**
 * Orders that aren't standard ones have no page to link to and get no URL.
 */
const orderUrlFactory = (order: Order) =>
  isStandardOrder(order)
    ? fillRoutePath(GeneralRoutePath.CompletedOrder, { orderId: order.id, entryType: Browsing })
    : undefined;

/**
 * Waiting inside the loader delays the import itself, not just the drawing.
 */
const TicketRehearsal = optionalComponent(async () => {
  await whenFirstPageIsShown();
  return (await import("./TicketRehearsal.tsx")).TicketRehearsal;
});

/**
 * The void makes it return undefined, as an effect must not return a promise. A failed import ends
 * in the same warning as a failed refresh, and the list stays as it is.
 */
const refreshGuestOrders = () =>
  void whenFirstPageIsShown()
    .then(async () => (await import("./refreshGuestOrders.ts")).refreshGuestOrders())
    .catch((error: unknown) => mobileCoreLogger.warn("Tickets may have changed since.", error));

/**
 * Both modes lead to the tab of upcoming orders. Only the carousel has the arrow, and each mode
 * has its own label.
 */
const AllOrdersButton = ({ listMode }: { listMode: CompletedOrderListMode }) => {
  const { completedOrderList } = useTransactionLanguageText().transaction.components;
  const navigateToBookings = useNavigateToBookingsAndTransactions();
  const isCarousel = listMode === CompletedOrderListMode.Carousel;
  return (
    <Button
      className={css.element("all-orders-button", { listMode })}
      color="Secondary"
      iconName={isCarousel ? "chevron-right" : undefined}
      iconPosition="Right"
      label={
        isCarousel
          ? completedOrderList.carouselModeShowAllOrdersButtonLabel
          : completedOrderList.listModeShowAllOrdersButtonLabel
      }
      onClick={() => navigateToBookings(BookingListTab.UpcomingOrders)}
    />
  );
};
AllOrdersButton.displayName = "AllOrdersButton";

/** The guest's tickets and food that aren't over, from the phone and their membership. */
export const MobileCompletedOrderList = (props: MobileCompletedOrderListProps) => {
  const {
    records,
    failure,
    listMode,
    showAllOrdersButton,
    showNoOrdersMessage = false,
    maximumOrders,
  } = props;
  // The two button labels are taken out here because AllOrdersButton reads them itself; the list
  // gets the remaining texts.
  const {
    carouselModeShowAllOrdersButtonLabel: _,
    listModeShowAllOrdersButtonLabel: __,
    ...displayText
  } = useTransactionLanguageText().transaction.components.completedOrderList;
  const navigateToCompletedOrder = useNavigateToCompletedOrder();
  // The order of the two calls matters: the stored ticket has to be in place before the navigation
  // draws its page.
  const openOrder = ({ id }: Order) => {
    // The ticket then comes in with its page.
    showStoredCompletedOrder(getKnownOrders(), id);
    navigateToCompletedOrder(id, Browsing);
  };
  const { isEnabled } = useUpcomingOrderSettings();
  useEffect(refreshGuestOrders, []);
  useLoadOnReturn(refreshGuestOrders);
  // Missing records stay undefined and lead to the skeleton, while an empty array is a loaded
  // result and leads to the list. The memo also keeps the order objects the same between renders:
  // the rehearsal's effect depends on the first one and would otherwise run again.
  const data = useMemo(() => records && selectOrderList(records), [records]);
  // Lists have a page of their own; elsewhere a heading stands above the orders.
  const isPage = listMode === CompletedOrderListMode.List;
  // Records win over a failure: once there are some, a failed reload doesn't take the list away.
  if (!data)
    return (
      <div className={css.block()}>
        {failure ? (
          <LoadFailure {...failure} />
        ) : (
          <CompletedOrderListSkeleton mode={listMode} maximumOrders={maximumOrders} />
        )}
      </div>
    );
  return (
    <div className={css.block()}>
      <WexelCompletedOrderListComponent
        data={data}
        displayText={displayText}
        config={{
          mode: listMode,
          maximumOrders,
          showNoOrdersMessage,
          showUpNextOrderStatus: isPage,
          orderHeadingLevel: isPage ? "h2" : "h3",
          orderUrlFactory,
        }}
        events={{ onOrderClicked: openOrder }}
      >
        {showAllOrdersButton && <AllOrdersButton listMode={listMode} />}
      </WexelCompletedOrderListComponent>
      {data.orders[0] && <TicketRehearsal order={data.orders[0]} />}
      <RequestNotificationsPermissionsModal
        shouldRequestPermission={isEnabled && data.orders.length > 0}
      />
    </div>
  );
};
MobileCompletedOrderList.displayName = "CompletedOrderList";
