/*
 * Shows a completed order as a live ticket. The ticket waits until the copy on the phone has been
 * read; reminders and the question about notifications wait until the page is painted. The context
 * component receives the order id and surrounds the notice, the ticket and the permission modal.
 * The ticket with the chain's settings has a plain one as its fallback, without settings, texts or
 * events. The page's scrolling reaches both through one motion value.
 */
import { useMotionValue } from "motion/react";
import type { MotionValue } from "motion/react";
import {
  useLivingTicketLanguageText,
  useTransactionLanguageText,
} from "nolvi-mobile-core/settings";
import {
  WexelCompletedOrderComponent,
  WexelCompletedOrderContextComponent,
} from "ulk-ui/completed-orders";
import { cssBlock, OptionalPart, useIsPainted } from "ulk-ui/frame";
import { Page } from "../../frame/Page.tsx";
import { PageSection } from "../../frame/PageSection.tsx";
import { useNavigateBackFromCompletedOrder } from "../../navigation/destinations.ts";
import { CompletedOrderEntryType, GeneralRoutePath } from "../../navigation/routePaths.ts";
import { useRouteParams } from "../../navigation/useNavigation.ts";
import { useMarkOrderVisited } from "../../tickets/reminders/useMarkOrderVisited.ts";
import { useOrderReminders } from "../../tickets/reminders/useOrderReminders.ts";
import { useUpcomingOrderSettings } from "../../tickets/reminders/useUpcomingOrderSettings.ts";
import { RequestNotificationsPermissionsModal } from "../../tickets/RequestNotificationsPermissionsModal.tsx";
import { UnstoredOrderNotice } from "./UnstoredOrderNotice.tsx";
import { useStoredTicket } from "./useStoredTicket.ts";
import { useTicketConfig, useTicketPictures } from "./useTicketConfig.ts";
import { useTicketEvents } from "./useTicketEvents.ts";
import { useTicketTexts } from "./useTicketTexts.ts";

const css = cssBlock("nm-completed-order-page");

/** Reads all stored orders, so it waits until the guest sees the ticket. */
const Reminders = ({ orderId }: { orderId: string }) => {
  // Runs the two hooks for their effects and draws nothing. As a component of its own it can be
  // mounted late, which a hook called in the page itself could not.
  useOrderReminders();
  useMarkOrderVisited(orderId);
  return null;
};
Reminders.displayName = "Reminders";

/** The ticket with all that the chain has set for it. */
const Ticket = ({ scrollYProgress }: { scrollYProgress: MotionValue<number> }) => (
  <WexelCompletedOrderComponent
    config={useTicketConfig()}
    cdnOptions={useTicketPictures()}
    displayText={useTicketTexts()}
    events={useTicketEvents()}
    scrollYProgress={scrollYProgress}
  />
);
Ticket.displayName = "Ticket";

/** The live ticket, which also opens without a network. */
export const CompletedOrderPage = () => {
  // The order id picks the ticket, and the entry type says how the guest came here, which decides
  // the button's label and where it leads.
  const { orderId, entryType } = useRouteParams(GeneralRoutePath.CompletedOrder);
  const { orderConfirmation } = useTransactionLanguageText().transaction.pages;
  const { completedOrderContext } = useLivingTicketLanguageText().omnichannel;
  // Right after a purchase the start button is hidden and the proceed button has the label that
  // ends the order flow; from elsewhere it is a plain back button.
  const hasJustBought = entryType === CompletedOrderEntryType.Order;
  const { isEnabled } = useUpcomingOrderSettings();
  const isPainted = useIsPainted();
  // While this is false the section stays empty. It also becomes true after a failed read, so a
  // broken copy doesn't block the ticket from the server.
  const isCopyRead = useStoredTicket(orderId);
  // A motion value changes without drawing the page again, which matters as it is set while
  // scrolling. At 300 of a range of 600 it becomes 300 / 600 / 2 = 0.25, and at the very end 0.5.
  // A range of 0, where nothing can scroll, is skipped to avoid dividing by zero.
  const scrollYProgress = useMotionValue(0);
  return (
    <Page
      className={css.block()}
      heading={orderConfirmation.heading}
      hideStartButton={hasJustBought}
      enableRefresh
      pageStateErrorMessage={orderId ? undefined : "orderId is null"}
      onContentScroll={(scrollTop, scrollRange) => {
        // The banner has gone after the first half.
        if (scrollRange > 0) scrollYProgress.set(scrollTop / scrollRange / 2);
      }}
      navigationBarProps={{
        proceedButtonLabel: hasJustBought
          ? orderConfirmation.orderFlowCompletedBackButtonLabel
          : orderConfirmation.backButtonLabel,
        onProceedButtonClicked: useNavigateBackFromCompletedOrder(entryType),
      }}
    >
      {isPainted && (
        <OptionalPart>
          <Reminders orderId={orderId} />
        </OptionalPart>
      )}
      <PageSection>
        {isCopyRead && (
          <WexelCompletedOrderContextComponent
            orderId={orderId}
            displayText={completedOrderContext}
          >
            <OptionalPart>
              <UnstoredOrderNotice />
            </OptionalPart>
            <OptionalPart
              fallback={<WexelCompletedOrderComponent scrollYProgress={scrollYProgress} />}
            >
              <Ticket scrollYProgress={scrollYProgress} />
            </OptionalPart>
            {isPainted && (
              <RequestNotificationsPermissionsModal shouldRequestPermission={isEnabled} />
            )}
          </WexelCompletedOrderContextComponent>
        )}
      </PageSection>
    </Page>
  );
};
CompletedOrderPage.displayName = "CompletedOrderPage";
