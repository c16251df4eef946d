import { observer } from "mobx-react-lite";
import { useTicketsLanguageText } from "nolvi-mobile-core/settings";
import { getShowtime } from "ulk-domain/browsing";
import { isCustomTicketingMessageExpanded } from "ulk-domain/seats";
import { ExpandableMessage } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";

interface CustomTicketingMessageProps {
  showtimeId: string;
  page: "seats" | "tickets";
}

const css = cssBlock("nm-custom-ticketing-message");

/** What the chain tells its guests before they book. It is open on the first step. */
export const CustomTicketingMessage = observer((props: CustomTicketingMessageProps) => {
  const { showtimeId, page } = props;
  const { pages } = useTicketsLanguageText();
  // Only then is it known which step comes first.
  if (!getShowtime(showtimeId)) return null;
  return (
    <ExpandableMessage
      className={css.block()}
      title={pages.customTicketingMessageTitle}
      message={pages.customTicketingMessage}
      startExpanded={isCustomTicketingMessageExpanded(page === "seats", showtimeId)}
    />
  );
});
CustomTicketingMessage.displayName = "CustomTicketingMessage";
