/*
 * Shows the signed-in member's transactions, page by page. The outer component draws nothing
 * without a signed-in member and puts the settings into context; the middle one loads the first
 * page and chooses between skeleton, empty message, failure and list; the inner one draws the
 * table and loads further pages. The transactions live in the domain's stores, which the
 * components read as observers, so they are drawn again when a page arrives or the member signs
 * out.
 */
import { observer } from "mobx-react-lite";
import { useMemo, useState } from "react";
import { startRetry, withTimeout } from "ulk-domain/http";
import { logger } from "ulk-domain/logger";
import {
  areMemberTransactionsLoaded,
  getMemberTransactions,
  hasMoreMemberTransactions,
  loadFirstMemberTransactions,
  loadMoreMemberTransactions,
} from "ulk-domain/member/account";
import { isMemberSignedIn, loadMemberIfSignedIn } from "ulk-domain/member/session";
import { Button } from "../../basics/button/Button.tsx";
import { getFailedMessage } from "../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { LoadFailure } from "../../basics/loaded/LoadFailure.tsx";
import { Message } from "../../basics/message/Message.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { loadingTimeLimit } from "../../frame/hooks/loadingTimeLimit.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import {
  memberTransactionListDefaults,
  memberTransactionListSchema,
} from "./MemberTransactionList.defaults.ts";
import type { MemberTransactionListProps } from "./MemberTransactionList.defaults.ts";
import { MemberTransactionListContext } from "./MemberTransactionListContext.ts";
import { MemberTransactionListSkeleton } from "./MemberTransactionListSkeleton.tsx";
import { MemberTransactionListTable } from "./MemberTransactionListTable.tsx";
import "./MemberTransactionList.css";

/**
 * The skeleton's root has this class too.
 */
const css = cssBlock("wx-member-transaction-list");
const messageClassName = "wx-member-transaction-list-message";

/**
 * The order matters: the transactions are requested only after the member has loaded, and a
 * failure of either step rejects the whole, which then counts as a failed first page.
 */
const loadFirstPage = async (pageSize: number) => {
  await loadMemberIfSignedIn();
  await loadFirstMemberTransactions(pageSize);
};

const logFailure = (error: unknown) =>
  logger.error(`Failed to fetch transaction list. ${String(error)}`);

/**
 * Handles failures of later pages itself, since the first page has already succeeded when this is
 * drawn.
 */
const LoadedTransactions = observer((props: MemberTransactionListProps) => {
  const { config, displayText } = props;
  const [hasFailed, setHasFailed] = useState(false);
  const [isLoading, loadMore] = useRunning(async () => {
    startRetry();
    // The failure is cleared only after success. Until then a retry keeps the failure message in
    // place, shown as retrying, instead of flashing the old table.
    const load = async () => {
      await loadMoreMemberTransactions(config.numberOfTransactionsToLoad);
      setHasFailed(false);
    };
    try {
      await withTimeout(load, loadingTimeLimit);
    } catch (error) {
      // Running out of time ends here as well as a failed request, so both can be retried.
      logFailure(error);
      setHasFailed(true);
    }
  });
  // Replaces the table too, but the loaded rows stay in the store and return with the next page:
  // after 10 rows, a failure and a retry there are 20.
  if (hasFailed)
    return (
      <LoadFailure
        failed={getFailedMessage(props, messageClassName)}
        isRetrying={isLoading}
        onRetry={loadMore}
      />
    );
  return (
    <div className={css.block()}>
      <MemberTransactionListTable transactions={getMemberTransactions()} />
      {hasMoreMemberTransactions() && (
        <Button
          className={css.element("load-more-button")}
          color="Secondary"
          size="Small"
          label={displayText.buttonLoadMoreLabel}
          loading={isLoading}
          onClick={loadMore}
        />
      )}
    </div>
  );
});
LoadedTransactions.displayName = "LoadedTransactions";

/**
 * `data` stays undefined until the first page is there, which tells "not loaded yet" from a loaded
 * but empty list. The child ignores the data and reads the store itself, so that it follows later
 * pages.
 */
const SignedInTransactionList = observer((props: MemberTransactionListProps) => {
  const { config, displayText, assets } = props;
  return (
    <Loaded
      load={loadFirstPage}
      args={[config.numberOfTransactionsToLoad]}
      data={areMemberTransactionsLoaded() ? getMemberTransactions() : undefined}
      skeleton={<MemberTransactionListSkeleton />}
      empty={
        <Message
          className={messageClassName}
          iconName={assets.noTransactionsIconName}
          title={displayText.noTransactionsTitle}
          description={displayText.noTransactionsMessage}
        />
      }
      failed={getFailedMessage(props, messageClassName)}
      onError={logFailure}
    >
      {() => <LoadedTransactions {...props} />}
    </Loaded>
  );
});
SignedInTransactionList.displayName = "SignedInTransactionList";

/** What the member has bought, the latest first. */
export const MemberTransactionList = observer((props: MemberTransactionListProps) => {
  const { config, displayText, assets } = props;
  // Keeps the context value the same object until one of the three parts changes, so that its
  // readers aren't drawn again without need. This hook has to stay above the early return, because
  // React needs the same hooks in every render.
  const value = useMemo(() => ({ config, displayText, assets }), [config, displayText, assets]);
  if (!isMemberSignedIn()) return null;
  return (
    <MemberTransactionListContext value={value}>
      <SignedInTransactionList {...value} />
    </MemberTransactionListContext>
  );
});
MemberTransactionList.displayName = "MemberTransactionList";

export const WexelMemberTransactionListComponent = publicComponent(
  MemberTransactionList,
  memberTransactionListDefaults,
  memberTransactionListSchema,
);
