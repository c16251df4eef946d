/*
 * Lists the ways from the member's page to their details, card wallet and past orders. The
 * wallet's entry depends on the loyalty configuration; the other two are shown regardless.
 */
import { useLoyaltyConfiguration } from "nolvi-mobile-core/settings";
import { ListItemButton } from "../../frame/ListItemButton.tsx";
import { useMemberAccountTexts } from "../../frame/useSignMemberOut.ts";
import {
  useNavigateToBookingsAndTransactions,
  useNavigateToCardWallet,
  useNavigateToUpdateDetails,
} from "../../navigation/destinations.ts";
import { BookingListTab } from "../../navigation/routePaths.ts";

export const MemberNavigationList = () => {
  const texts = useMemberAccountTexts();
  // The presence of the setting is what counts, not its content. Boolean also keeps a falsy value
  // such as 0 from being drawn by the && below.
  const hasCardWallet = Boolean(useLoyaltyConfiguration().memberPaymentCardWallet);
  const navigateToDetails = useNavigateToUpdateDetails();
  const navigateToCardWallet = useNavigateToCardWallet();
  // This one takes the tab to open, so its button wraps it in a function, while the other two are
  // passed as click handlers directly.
  const navigateToBookings = useNavigateToBookingsAndTransactions();
  return (
    <ul className="nm-member-navigation-list">
      <ListItemButton label={texts.memberDetailsNavigationLabel} onClick={navigateToDetails} />
      {hasCardWallet && (
        <ListItemButton label={texts.cardWalletNavigationLabel} onClick={navigateToCardWallet} />
      )}
      <ListItemButton
        label={texts.pastOrdersNavigationLabel}
        onClick={() => navigateToBookings(BookingListTab.PastOrders)}
      />
    </ul>
  );
};
MemberNavigationList.displayName = "MemberNavigationList";
