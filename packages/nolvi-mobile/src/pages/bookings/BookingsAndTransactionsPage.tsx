import { observer } from "mobx-react-lite";
import {
  useBrowsingLanguageText,
  useMemberBookingsAndTransactionsLanguageText,
} from "nolvi-mobile-core/settings";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { cssBlock } from "ulk-ui/frame";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { useIsOfflineRoute } from "../../navigation/useNavigation.ts";
import { MobileCompletedOrderList } from "../../tickets/MobileCompletedOrderList.tsx";
import { useUpcomingOrders } from "../../tickets/useUpcomingOrders.ts";
import "./BookingsAndTransactionsPage.css";

const css = cssBlock("nm-bookings-and-transactions-page");
const reader = { contentName: "BookingsAndTransactionsPage" };

/** Drawn, and so loaded, again after a refresh. */
const UpcomingOrders = observer(() => (
  <MobileCompletedOrderList records={useUpcomingOrders()} listMode="List" showNoOrdersMessage />
));
UpcomingOrders.displayName = "UpcomingOrders";

/** The guest's orders, which are on the phone without a network, too. */
export const BookingsAndTransactionsPage = observer(() => {
  const { myOrdersTabLabel } = useBrowsingLanguageText(reader).general.pages.home;
  const texts = useMemberBookingsAndTransactionsLanguageText()?.pages;
  const isSignedIn = isMemberSignedIn();
  const isOffline = useIsOfflineRoute();
  return (
    <Page
      className={css.block()}
      heading={(isSignedIn && texts?.memberBookingsAndTransactions?.heading) || myOrdersTabLabel}
      enableRefresh={isSignedIn && !isOffline}
    >
      <PageSection>
        <UpcomingOrders />
      </PageSection>
    </Page>
  );
});
BookingsAndTransactionsPage.displayName = "BookingsAndTransactionsPage";
