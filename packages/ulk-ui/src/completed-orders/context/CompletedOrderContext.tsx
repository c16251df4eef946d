/*
 * Loads an order by its id or journey reference and provides it to the children through a context,
 * or shows a message in their place. Messages appear only while there is no data: first the one
 * for an unknown order, then the one for a failed, paused or slow load. Otherwise the children are
 * drawn as soon as both data and state are there.
 */
import { useMemo, useState } from "react";
import { HttpStatusCode } from "ulk-domain/http";
import { LoadingWrapper } from "../../basics/loading-wrapper/LoadingWrapper.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { loadingTimeLimit } from "../../frame/hooks/loadingTimeLimit.ts";
import { useRetry } from "../../frame/hooks/useRetry.ts";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { getQueryErrorStatusCode, getQueryStatus } from "../../frame/queries/queryStatus.ts";
import { IconPosition } from "../../frame/vocabulary.ts";
import { CompletedOrderQueryContext } from "../query/CompletedOrderQueryContext.ts";
import { useCompletedOrder } from "../query/useCompletedOrder.ts";
import {
  completedOrderContextDefaults,
  completedOrderContextSchema,
} from "./CompletedOrderContext.defaults.ts";
import type { CompletedOrderContextProps } from "./CompletedOrderContext.defaults.ts";
import { CompletedOrderContextMessage } from "./CompletedOrderContextMessage.tsx";
import { useTimeLimit } from "./useTimeLimit.ts";

const css = cssBlock("wx-completed-order-context");

/** Loads a completed order for the children, and tells them what it is worth now. */
export const CompletedOrderContext = (props: CompletedOrderContextProps) => {
  const { orderId, journeyReference, displayText, assets, children } = props;
  const { query, queryKey, state } = useCompletedOrder({ orderId, journeyReference });
  const { data, refetch } = query;
  // The flag keeps the message and its loading button on the screen during the new attempt, when
  // the query is no longer in its error state. Without it the loading animation would take their
  // place.
  const [isRetrying, retry] = useRetry(async () => {
    // Otherwise it would wait for a request that may be lost.
    await queryClient.cancelQueries({ queryKey, exact: true });
    await refetch();
  });
  // Only the first load is timed: once there is data, a reload may take as long as it likes.
  const isTooSlow = useTimeLimit(!data && query.isFetching, loadingTimeLimit);
  const status = getQueryStatus(query);
  // Taken out as strings, so that a new object with the same texts doesn't change the context
  // value.
  const { failedToLoadDataTitle: title, failedToLoadDataMessage: message } = displayText;
  // Keeps the same object while its parts are the same; otherwise each render here would redraw
  // all readers of the context.
  const value = useMemo(() => {
    const failedText = { title, message };
    return data && state && { ...data, state, query: { queryKey, status, refetch, failedText } };
  }, [data, state, queryKey, status, refetch, title, message]);
  // Remembers whether the order was there in the first render. It doesn't change when the data
  // arrives later, as swapping the element around the children would mount them anew.
  const [isThereAtOnce] = useState(value !== undefined);

  // A ticket that is there stays, whatever the server says.
  if (!data && getQueryErrorStatusCode(query) === HttpStatusCode.NotFound)
    return (
      <CompletedOrderContextMessage
        messageType="orderNotFound"
        displayText={displayText}
        assets={assets}
      />
    );
  // Comes after the check for an unknown order, which is a loading error too and would otherwise
  // get a retry button. A paused query is waiting for the connection and reports no error, so it
  // is named separately.
  if (!data && (query.isLoadingError || query.isPaused || isTooSlow || isRetrying))
    return (
      <CompletedOrderContextMessage
        messageType="failedToLoadData"
        displayText={displayText}
        assets={assets}
        actionButton={{
          label: displayText.failedToLoadDataRetryButtonLabel,
          iconName: assets.failedToLoadDataRetryButtonIconName,
          iconPosition: IconPosition.Right,
          loading: isRetrying,
          onClick: retry,
        }}
      />
    );
  const content = value && (
    <CompletedOrderQueryContext value={value}>{children}</CompletedOrderQueryContext>
  );
  // At the door nobody should wait for an animation.
  if (isThereAtOnce) return <div className={css.block()}>{content}</div>;
  // Also covers the time when the data is there but the state isn't.
  return (
    <LoadingWrapper
      className={css.block()}
      iconName={assets.loadingIndicatorIconName}
      isLoading={!value}
    >
      {content}
    </LoadingWrapper>
  );
};
CompletedOrderContext.displayName = "CompletedOrderContext";

/**
 * The component fills in no defaults of its own, so the default texts and icons are handed over
 * here together with the schema.
 */
export const WexelCompletedOrderContextComponent = publicComponent(
  CompletedOrderContext,
  completedOrderContextDefaults,
  completedOrderContextSchema,
);
