import { showErrorNotification } from "ulk-domain/notifications";
import {
  saveSurveyResponses,
  SetSurveyResponsesError,
  SetSurveyResponsesErrorCode,
} from "ulk-domain/order/completion";
import type { SurveyQuestion } from "ulk-domain/sales-api/contract";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { useDisplayText } from "../../frame/useUlkContext.ts";
import { checkOnline } from "../settings/checkOnline.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { surveyQuery } from "./useFilmSurvey.ts";

const source = "completed-order-survey-prompt";

const isSurveyClosed = (error: unknown) =>
  error instanceof SetSurveyResponsesError &&
  error.errorCode === SetSurveyResponsesErrorCode.ResponsesCannotBeUpdated;

/** Saves the first answer, and lets the app go on with the survey. */
export const useSaveSurveyAnswer = () => {
  const { order, displayText, events } = useCompletedOrderComponent();
  const { survey: texts } = useDisplayText();
  const { queryKey } = surveyQuery(order.id);

  const save = async ({ id, type }: SurveyQuestion, response: number) => {
    if (!checkOnline(source, displayText)) return;
    const responses = [{ questionId: id, response, type }];
    await queryClient.cancelQueries({ queryKey });
    queryClient.setQueryData(
      queryKey,
      (data) => data && { ...data, survey: { ...data.survey, responses } },
    );
    await saveSurveyResponses(order.id, responses);
    await events.onSurveyStarted?.(order);
  };

  const handleFailure = (error: unknown) => {
    if (isSurveyClosed(error)) void queryClient.invalidateQueries({ queryKey });
    showErrorNotification(
      {
        id: `${source}-error-failed-to-submit`,
        title: texts.errorFailedToSaveTitle,
        messages: [texts.errorFailedToSaveMessage],
      },
      error,
    );
  };
  return { save, handleFailure };
};
