/*
 * Shows upcoming orders and member rewards as tabs, leaving out a tab that has nothing to offer.
 * The stored records and the rewards state decide whether there are tabs at all, and a layout
 * effect reports the rendered element, or null, to the parent. The ticket opener is mounted with
 * or without tabs.
 */
import { observer } from "mobx-react-lite";
import { useBrowsingLanguageText } from "nolvi-mobile-core/settings";
import { useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { cssBlock } from "ulk-ui/frame";
import { PageTabs } from "../../controls/PageTabs.tsx";
import { MemberRewardsCard } from "../../members/rewards/MemberRewardsCard.tsx";
import { useHasAvailableMemberRewards } from "../../members/rewards/useHasAvailableMemberRewards.ts";
import { MobileCompletedOrderList } from "../../tickets/MobileCompletedOrderList.tsx";
import { AutoOpenTicket } from "../../tickets/reminders/AutoOpenTicket.ts";
import { useOrderReminders } from "../../tickets/reminders/useOrderReminders.ts";
import { useStoredUpcomingOrders } from "../../tickets/useUpcomingOrders.ts";
import "./OrdersAndRewardsTabs.css";

const css = cssBlock("nm-orders-and-rewards-tabs");

const maximumOrders = 4;

interface OrdersAndRewardsTabsProps {
  /** Called once it is known whether there are any tabs to show, or null, and again when that changes. */
  onKnown: (tabs: HTMLElement | null) => void;
}

/** What the guest has: the next tickets and food, and a member's rewards. Nothing is shown without any. */
export const OrdersAndRewardsTabs = observer(({ onKnown }: OrdersAndRewardsTabsProps) => {
  const { myOrdersTabLabel, myRewardsTabLabel } = useBrowsingLanguageText().general.pages.home;
  const { records } = useStoredUpcomingOrders();
  const hasRewards = useHasAvailableMemberRewards();
  useOrderReminders();
  // A choice counts only for the set of tabs it was made in. If Rewards was picked while offered
  // was "Rewards" and a first order makes it "Orders,Rewards", the strings differ and Orders, the
  // first tab, is selected.
  const [choice, setChoice] = useState<{ offered: string; tab: string | number }>();
  const hasOrders = Boolean(records?.length);
  // Undefined records without orders give undefined, meaning not known yet. An empty list passes
  // on hasRewards, so no rewards give false, a known nothing.
  const areShown = hasOrders || (records && hasRewards);
  const shownTabs = useRef<HTMLDivElement>(null);
  // Calls the latest onKnown without making it a dependency, so a new callback from the parent
  // causes no new report.
  const report = useEffectEvent(onKnown);
  // Runs after the ref is set and before the browser paints, so the parent can measure the tabs
  // and drop its placeholder without a visible jump. A change from one tab to two keeps areShown
  // true and isn't reported.
  useLayoutEffect(() => {
    if (areShown !== undefined) report(shownTabs.current);
  }, [areShown]);
  // On this path the ref stays null, which is what the effect reports. Past it at least one tab
  // survives the filter, so tabs[0] exists.
  if (!areShown) return <AutoOpenTicket />;

  const tabs = [
    {
      key: "Orders",
      title: myOrdersTabLabel,
      isOffered: hasOrders,
      list: (
        <MobileCompletedOrderList
          records={records}
          listMode="Carousel"
          showAllOrdersButton
          maximumOrders={maximumOrders}
        />
      ),
    },
    {
      key: "Rewards",
      title: myRewardsTabLabel,
      isOffered: hasRewards,
      list: <MemberRewardsCard short />,
    },
  ].filter(({ isOffered }) => isOffered);
  // A new tab, such as that of the first booking, is more important than an earlier choice.
  const offered = tabs.map(({ key }) => key).join();
  return (
    <div ref={shownTabs} className={css.block({ isSingleTab: tabs.length === 1 })}>
      <AutoOpenTicket />
      <PageTabs
        selectedTab={choice?.offered === offered ? choice.tab : tabs[0]!.key}
        onTabSelected={(tab) => setChoice({ offered, tab })}
        tabs={tabs.map(({ key, title, list }) => ({
          key,
          title,
          content: <div className={css.element("tab-content")}>{list}</div>,
        }))}
      />
    </div>
  );
});
OrdersAndRewardsTabs.displayName = "OrdersAndRewardsTabs";
