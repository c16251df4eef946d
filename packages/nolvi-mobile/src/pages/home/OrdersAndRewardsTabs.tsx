import { observer } from "mobx-react-lite";
import { useBrowsingLanguageText } from "nolvi-mobile-core/settings";
import { useState } from "react";
import { Tabs } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { MobileCompletedOrderList } from "../../tickets/MobileCompletedOrderList.tsx";
import { useOrderReminders } from "../../tickets/reminders/useOrderReminders.ts";
import { useUpcomingOrders } from "../../tickets/useUpcomingOrders.ts";
import { useAutoOpenTicket } from "./useAutoOpenTicket.ts";
import "./OrdersAndRewardsTabs.css";

const css = cssBlock("nm-orders-and-rewards-tabs");
const reader = { contentName: "OrdersAndRewardsTabs" };

const ordersTab = "Orders";
const maximumOrders = 4;

/** What the guest has: the next tickets and food. Nothing is shown without any. */
export const OrdersAndRewardsTabs = observer(() => {
  const { myOrdersTabLabel } = useBrowsingLanguageText(reader).general.pages.home;
  const [selectedTab, setSelectedTab] = useState<string | number>(ordersTab);
  const records = useUpcomingOrders();
  useOrderReminders();
  useAutoOpenTicket();
  if (!records?.length) return null;
  return (
    <div className={css.block({ isSingleTab: true })}>
      <Tabs
        displayType="Primary"
        selectedTab={selectedTab}
        onTabSelected={setSelectedTab}
        tabs={[
          {
            key: ordersTab,
            title: myOrdersTabLabel,
            content: (
              <div className={css.element("tab-content")}>
                <MobileCompletedOrderList
                  records={records}
                  listMode="Carousel"
                  showAllOrdersButton
                  maximumOrders={maximumOrders}
                />
              </div>
            ),
          },
        ]}
      />
    </div>
  );
});
OrdersAndRewardsTabs.displayName = "OrdersAndRewardsTabs";
