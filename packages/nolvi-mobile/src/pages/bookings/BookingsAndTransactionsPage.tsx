/*
 * Chooses between two views of the orders. A signed-in member with a network gets the tabs and can
 * refresh; a guest, or anyone on the offline route, gets the upcoming orders alone. On the online
 * route the page also watches for an interrupted session and asks the member to sign in again.
 */
import { observer } from "mobx-react-lite";
import {
  useBrowsingLanguageText,
  useMemberBookingsAndTransactionsLanguageText,
} from "nolvi-mobile-core/settings";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { cssBlock } from "ulk-ui/frame";
import { getHiddenWords } from "ulk-ui/texts";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { SignInAgainModal } from "../../members/sign-in/SignInAgainModal.tsx";
import { useInterruptedSession } from "../../members/useInterruptedSession.ts";
import { useIsPageVisible } from "../../navigation/useIsPageVisible.ts";
import { useIsOfflineRoute } from "../../navigation/useNavigation.ts";
import { BookingAndTransactionList, UpcomingOrders } from "./BookingAndTransactionList.tsx";
import "./BookingsAndTransactionsPage.css";

const css = cssBlock("nm-bookings-and-transactions-page");

/** Else a member whose session has ended would read that they have no orders. */
const SignInAgain = observer(() => {
  // The modal needs all three: this page is the visible one, the session is interrupted, and the
  // owner's member is known. Without a member there are no credentials to offer.
  const isVisible = useIsPageVisible();
  const { owner, isInterrupted } = useInterruptedSession();
  return (
    <SignInAgainModal
      show={isVisible && isInterrupted && owner.member !== undefined}
      credentials={owner.member?.credentials}
    />
  );
});
SignInAgain.displayName = "SignInAgain";

/** A guest's orders, which are on the phone without a network, too; members also see what is over. */
export const BookingsAndTransactionsPage = observer(() => {
  const { myOrdersTabLabel } = useBrowsingLanguageText().general.pages.home;
  const texts = useMemberBookingsAndTransactionsLanguageText().pages.memberBookingsAndTransactions;
  const isSignedIn = isMemberSignedIn();
  const isOffline = useIsOfflineRoute();
  // The heading depends on the sign-in alone, so a member on the offline route can still see the
  // members' heading above the plain list. Refreshing follows the same condition as the tabs.
  return (
    <Page
      className={css.block()}
      // That of members may have been emptied.
      heading={isSignedIn && !getHiddenWords(texts.heading) ? texts.heading : myOrdersTabLabel}
      enableRefresh={isSignedIn && !isOffline}
    >
      <PageSection>
        {isSignedIn && !isOffline ? (
          <BookingAndTransactionList tabContentClassName={css.element("tab-content")} />
        ) : (
          <UpcomingOrders />
        )}
      </PageSection>
      {!isOffline && <SignInAgain />}
    </Page>
  );
});
BookingsAndTransactionsPage.displayName = "BookingsAndTransactionsPage";
