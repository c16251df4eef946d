/*
 * Shows a line on the ticket while it is offline, being refetched, or couldn't be refetched. The
 * status of the query is looked up in `names`, and the name found there picks both the icon and
 * the message. Other statuses have no name, so the line fades out.
 */
import { motion as m } from "motion/react-sync";
import { Icon } from "../../basics/icon/Icon.tsx";
import { AnimateOut } from "../../basics/presence/AnimateOut.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { QueryStatus } from "../../frame/queries/queryStatus.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import "./CompletedOrderBackgroundLoadingIndicator.css";

const css = cssBlock("wx-completed-order-background-loading-indicator");

const names: Partial<Record<QueryStatus, "Offline" | "RefetchFailed" | "Refetching">> = {
  offline: "Offline",
  refetchFailed: "RefetchFailed",
  refetching: "Refetching",
};

/** Long enough to be read. In seconds. */
const fadeOut = { opacity: 0, transition: { delay: 1 } };

/** Whether the ticket is up to date. */
export const CompletedOrderBackgroundLoadingIndicator = () => {
  const { query, assets, displayText } = useCompletedOrderComponent();
  const { status } = query;
  // For `refetching` this is "Refetching", which makes the keys
  // `backgroundLoadingIndicatorRefetchingIconName` and
  // `backgroundLoadingIndicatorRefetchingMessage`.
  const name = names[status];
  // The key of the line is the same for each status, so a change from refetching to offline alters
  // it in place instead of fading it out.
  return (
    <AnimateOut>
      {name && (
        <m.div key="indicator" className={css.block({ status })} role="status" exit={fadeOut}>
          <Icon
            name={assets[`backgroundLoadingIndicator${name}IconName`]}
            className={css.element("icon")}
          />
          <span className={css.element("message")}>
            {displayText[`backgroundLoadingIndicator${name}Message`]}
          </span>
        </m.div>
      )}
    </AnimateOut>
  );
};
CompletedOrderBackgroundLoadingIndicator.displayName = "CompletedOrderBackgroundLoadingIndicator";
