import type { ReactNode } from "react";
import { isSurveyOpen } from "ulk-domain/order/completion";
import { lazyComponent } from "../../frame/lazyComponent.tsx";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { useFilmSurvey } from "./useFilmSurvey.ts";
import type { FilmSurvey as Survey } from "./useFilmSurvey.ts";

interface SurveyProps {
  /** Places the survey in the banner. */
  place: (survey: ReactNode) => ReactNode;
  /** What the banner shows without a survey. */
  children: ReactNode;
}

/**
 * Brings the forms, which a ticket at the door can do without. The banner keeps its content until they are there: with a
 * spinner in between, the ticket would shrink and grow again.
 */
const PlacedSurvey = lazyComponent<SurveyProps & { filmSurvey: Survey }>(
  async () => {
    const { CompletedOrderSurveyPrompt } = await import("./CompletedOrderSurveyPrompt.tsx");
    return ({ place, filmSurvey }) => place(<CompletedOrderSurveyPrompt {...filmSurvey} />);
  },
  ({ children }) => children,
);

const FilmSurvey = ({ orderId, place, children }: SurveyProps & { orderId: string }) => {
  const filmSurvey = useFilmSurvey(orderId);
  return filmSurvey ? (
    <PlacedSurvey place={place} filmSurvey={filmSurvey}>
      {children}
    </PlacedSurvey>
  ) : (
    children
  );
};
FilmSurvey.displayName = "FilmSurvey";

/** Asks how the film was once it is over. Until then, and without the questions, shows its children. */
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
