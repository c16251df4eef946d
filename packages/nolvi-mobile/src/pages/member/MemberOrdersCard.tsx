/*
 * Shows the member's upcoming orders as a carousel, under a heading that counts visits and with a
 * button to the full list. The records from useUpcomingOrders go two ways: they are grouped here
 * for the count, and passed on unchanged to the list. The component is a MobX observer, so it
 * renders again when observable data it reads changes.
 */
import { observer } from "mobx-react-lite";
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import {
  CompletedOrderListType,
  groupCompletedOrders,
  selectOrderList,
} from "ulk-domain/order/completion";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { cssBlock } from "ulk-ui/frame";
import { useMemberAccountTexts } from "../../frame/useSignMemberOut.ts";
import { LoyaltyListWrapper } from "../../members/LoyaltyListWrapper.tsx";
import { useNavigateToBookingsAndTransactions } from "../../navigation/destinations.ts";
import { BookingListTab } from "../../navigation/routePaths.ts";
import { MobileCompletedOrderList } from "../../tickets/MobileCompletedOrderList.tsx";
import { useUpcomingOrders } from "../../tickets/useUpcomingOrders.ts";

const css = cssBlock("nm-member-orders-card");

/**
 * Limits the carousel but not the count: with six visits the heading gets 6 while the list is
 * given a maximum of 4.
 */
const maximumOrders = 4;

/**
 * Counts groups and not records, so related orders that are grouped together make one visit. The
 * grouping covers active orders.
 */
const countVisits = (records: readonly CompletedOrderRecord[]) => {
  const { orders, relatedData } = selectOrderList(records);
  return groupCompletedOrders(orders, relatedData, { listType: CompletedOrderListType.Active })
    .length;
};

/** The member's next visits. What was added to a ticket counts with it. */
export const MemberOrdersCard = observer(() => {
  const { upcomingOrdersCountHeading } = useMemberAccountTexts();
  const { completedOrderList } = useTransactionLanguageText().transaction.components;
  const navigateToBookings = useNavigateToBookingsAndTransactions();
  const orders = useUpcomingOrders();
  const { records } = orders;
  // Before there are records the count stays undefined, so the card is marked neither empty nor
  // single. An empty array is truthy and does get counted, giving 0 and the empty style. Grouping
  // runs again when the records array is replaced.
  const count = useMemo(() => records && countVisits(records), [records]);
  return (
    <LoyaltyListWrapper
      className={css.block({ isSingleOrder: count === 1, empty: count === 0 })}
      itemCount={count}
      headerTemplate={upcomingOrdersCountHeading}
      viewAllButton={{
        label: completedOrderList.listModeShowAllOrdersButtonLabel,
        // Opens the tab that matches this card, since the same destination also holds past orders.
        onClick: () => navigateToBookings(BookingListTab.UpcomingOrders),
      }}
    >
      <MobileCompletedOrderList
        {...orders}
        listMode="Carousel"
        maximumOrders={maximumOrders}
        showNoOrdersMessage
      />
    </LoyaltyListWrapper>
  );
});
MemberOrdersCard.displayName = "MemberOrdersCard";
