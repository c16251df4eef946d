/*
 * Lists a member's upcoming orders and, in a second tab, their transactions. The upcoming list is
 * also exported by itself for use without tabs. It shows the records from useUpcomingOrders, while
 * load refreshes them in the background of useLoadingState, so the two meet only in the stored
 * orders and not in a return value. Choosing a tab navigates instead of changing state here.
 */
import { observer } from "mobx-react-lite";
import {
  useLivingTicketLanguageText,
  useMemberBookingsAndTransactionsLanguageText,
} from "nolvi-mobile-core/settings";
import { useState } from "react";
import { RefreshNotice } from "ulk-ui/basics";
import { useLoadingState } from "ulk-ui/frame";
import { WexelMemberTransactionListComponent } from "ulk-ui/member";
import { PageTabs } from "../../controls/PageTabs.tsx";
import { useNavigateToBookingsAndTransactions } from "../../navigation/destinations.ts";
import { BookingListTab, MemberRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { loadMemberOrders } from "../../tickets/loadMemberOrders.ts";
import { MobileCompletedOrderList } from "../../tickets/MobileCompletedOrderList.tsx";
import { useUpcomingOrders } from "../../tickets/useUpcomingOrders.ts";

/**
 * Kept outside the component so that each render passes the same object.
 */
const transactionListConfig = { transactionTotalsMode: "Price" } as const;

/**
 * loadMemberOrders can report trouble by a falsy result instead of an error. Throwing turns that
 * into a failed load; otherwise an incomplete list would pass for the full one.
 */
const load = async () => {
  if (!(await loadMemberOrders())) throw new Error("The member may have other orders.");
};

/** Drawn, and so loaded, again after a refresh. */
export const UpcomingOrders = observer(() => {
  const { completedOrderContext: texts } = useLivingTicketLanguageText().omnichannel;
  const orders = useUpcomingOrders();
  // Missing records and an empty list both count as no data: a length of 0 becomes false, a length
  // of 2 true.
  const { hasRefreshFailed, reload } = useLoadingState({
    load,
    hasData: Boolean(orders.records?.length),
  });
  // The list stays in place when a refresh fails, and the notice with its reload is added below
  // it.
  return (
    <>
      <MobileCompletedOrderList {...orders} listMode="List" showNoOrdersMessage />
      {hasRefreshFailed && (
        <RefreshNotice
          title={texts.failedToLoadDataTitle}
          description={texts.failedToLoadDataMessage}
          reload={reload}
        />
      )}
    </>
  );
});
UpcomingOrders.displayName = "UpcomingOrders";

/** What the member will use, and in a second tab all they have bought. */
export const BookingAndTransactionList = (props: { tabContentClassName: string }) => {
  const { pages, omnichannel } = useMemberBookingsAndTransactionsLanguageText();
  const texts = pages.memberBookingsAndTransactions;
  // The state keeps the tab from the first render, so a later change of the route's parameter
  // doesn't switch the tabs of this page.
  const { bookingTransactionTab } = useRouteParams(MemberRoutePath.BookingsAndTransactions);
  // The address of another tab opens a page of its own.
  const [initialTab] = useState(bookingTransactionTab);
  const navigateToTab = useNavigateToBookingsAndTransactions();
  return (
    <PageTabs
      selectedTab={initialTab}
      onTabSelected={(tab) => navigateToTab(String(tab), true)}
      tabs={[
        {
          key: BookingListTab.UpcomingOrders,
          title: texts.upcomingBookingsTabLabel,
          content: (
            <div className={props.tabContentClassName}>
              <UpcomingOrders />
            </div>
          ),
        },
        {
          key: BookingListTab.PastOrders,
          title: texts.allTransactionsTabLabel,
          content: (
            <div className={props.tabContentClassName}>
              <WexelMemberTransactionListComponent
                config={transactionListConfig}
                displayText={omnichannel?.memberTransactionList}
              />
            </div>
          ),
        },
      ]}
    />
  );
};
BookingAndTransactionList.displayName = "BookingAndTransactionList";
