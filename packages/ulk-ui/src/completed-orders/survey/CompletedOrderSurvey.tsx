import type { ReactNode } from "react";
import { logger } from "ulk-domain/logger";
import { isSurveyOpen } from "ulk-domain/order/completion";
import { ErrorBoundary } from "../../frame/ErrorBoundary.tsx";
import { lazyComponent } from "../../frame/lazyComponent.tsx";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { useFilmSurvey } from "./useFilmSurvey.ts";

/** Brings the forms, which a ticket at the door can do without. */
const SurveyPrompt = lazyComponent(
  async () => (await import("./CompletedOrderSurveyPrompt.tsx")).CompletedOrderSurveyPrompt,
);

const logFailure = (error: unknown) => logger.error("The survey can't be shown.", error);

const FilmSurvey = ({ orderId, barcode }: { orderId: string; barcode: ReactNode }) => {
  const filmSurvey = useFilmSurvey(orderId);
  return filmSurvey ? (
    <ErrorBoundary fallback={barcode} onError={logFailure}>
      <SurveyPrompt {...filmSurvey} />
    </ErrorBoundary>
  ) : (
    barcode
  );
};
FilmSurvey.displayName = "FilmSurvey";

/** Asks how the film was once it is over. Until then, and if that fails, shows the barcode. */
export const CompletedOrderSurvey = ({ barcode }: { barcode: ReactNode }) => {
  const { order, state, config } = useCompletedOrderComponent();
  // The next film of the same ticket needs the barcode.
  const isOver = state.activeShowtimes.length === 0;
  return isOver && config.surveys.showPrompt && isSurveyOpen(order) ? (
    <FilmSurvey orderId={order.id} barcode={barcode} />
  ) : (
    barcode
  );
};
CompletedOrderSurvey.displayName = "CompletedOrderSurvey";
