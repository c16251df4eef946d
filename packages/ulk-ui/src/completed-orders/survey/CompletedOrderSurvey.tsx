import { queryOptions, useQuery } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { logger } from "ulk-domain/logger";
import { isSurveyOpen } from "ulk-domain/order/completion";
import { ErrorBoundary } from "../../frame/ErrorBoundary.tsx";
import { lazyComponent } from "../../frame/lazyComponent.tsx";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { useFilmSurvey } from "./useFilmSurvey.ts";

/** Brings the forms, which a ticket at the door can do without. */
const SurveyPrompt = lazyComponent(
  async () => (await import("./CompletedOrderSurveyPrompt.tsx")).CompletedOrderSurveyPrompt,
);
const promptQuery = queryOptions({
  queryKey: ["survey prompt"],
  queryFn: () => SurveyPrompt.prepare().then(() => true),
});

const logFailure = (error: unknown) => logger.error("The survey can't be shown.", error);

interface SurveyProps {
  /** Places the survey in the banner. */
  place: (survey: ReactNode) => ReactNode;
  /** What the banner shows without a survey. */
  children: ReactNode;
}

const FilmSurvey = ({ orderId, place, children }: SurveyProps & { orderId: string }) => {
  const filmSurvey = useFilmSurvey(orderId);
  // What is shown without a survey stays until both are there: in between, the ticket would shrink and grow again.
  const isPromptLoaded = useQuery(promptQuery, queryClient).data;
  return filmSurvey && isPromptLoaded ? (
    <ErrorBoundary fallback={children} onError={logFailure}>
      {place(<SurveyPrompt {...filmSurvey} />)}
    </ErrorBoundary>
  ) : (
    children
  );
};
FilmSurvey.displayName = "FilmSurvey";

/** Asks how the film was once it is over. Until then, and if that fails, shows its children. */
export const CompletedOrderSurvey = ({ place, children }: SurveyProps) => {
  const { order, state, config } = useCompletedOrderComponent();
  // The next film of the same ticket needs the barcode.
  const isOver = state.activeShowtimes.length === 0;
  return isOver && config.surveys.showPrompt && isSurveyOpen(order) ? (
    <FilmSurvey orderId={order.id} place={place}>
      {children}
    </FilmSurvey>
  ) : (
    children
  );
};
CompletedOrderSurvey.displayName = "CompletedOrderSurvey";
