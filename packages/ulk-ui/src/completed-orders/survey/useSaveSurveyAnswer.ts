/*
 * Sends a guest's answer to one survey question of a completed order and reports how that went.
 * `save` throws when the answer wasn't sent or a step failed, and `handleFailure` takes what was
 * thrown, telling a deliberate stop from a real failure by the shared `notSent` object. The cached
 * survey is changed before the request goes out, so whatever reads it under the same query key
 * sees the answer at once.
 */
import {
  NotificationType,
  showErrorNotification,
  showSuccessNotification,
} from "ulk-domain/notifications";
import {
  saveSurveyResponses,
  SetSurveyResponsesError,
  SetSurveyResponsesErrorCode,
} from "ulk-domain/order/completion";
import type { SurveyQuestion } from "ulk-domain/sales-api/contract";
import { notificationId } from "../../basics/notification/notificationId.ts";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { useDisplayText } from "../../frame/useUlkContext.ts";
import { checkOnline } from "../settings/checkOnline.ts";
import { useCompletedOrderComponent } from "../settings/CompletedOrderComponentContext.ts";
import { surveyQuery } from "./useFilmSurvey.ts";

const source = "completed-order-survey-prompt";

/** The guest knows why, or had nothing to say. */
const notSent = new Error("The answer to the survey was not sent.");

const isSurveyClosed = (error: unknown) =>
  error instanceof SetSurveyResponsesError &&
  error.errorCode === SetSurveyResponsesErrorCode.ResponsesCannotBeUpdated;

/** Saves the first answer, and lets the app go on with the survey. If it doesn't, thanks the guest. */
export const useSaveSurveyAnswer = () => {
  const { order, displayText, events } = useCompletedOrderComponent();
  const { survey: texts } = useDisplayText();
  const { queryKey } = surveyQuery(order.id);

  const save = async ({ id, type }: SurveyQuestion, response: number | undefined) => {
    // Only undefined counts as no answer, so a response of 0 is sent. The network is checked
    // second, and not at all when there is nothing to send.
    if (response === undefined || !checkOnline(source, displayText)) throw notSent;
    const responses = [{ questionId: id, response, type }];
    // A survey request still under way could otherwise finish after the next step and overwrite
    // the answer in the cache.
    await queryClient.cancelQueries({ queryKey });
    // When no survey is cached, `data` is undefined and stays so.
    queryClient.setQueryData(
      queryKey,
      (data) => data && { ...data, survey: { ...data.survey, responses } },
    );
    await saveSurveyResponses(order.id, responses);
    if (events.onSurveyStarted) await events.onSurveyStarted(order);
    else
      showSuccessNotification({
        id: notificationId(source, NotificationType.Success, "submitted"),
        messages: [displayText.surveySuccessMessage],
      });
  };

  const handleFailure = (error: unknown) => {
    if (error === notSent) return;
    // The server takes no more answers, so the one put in the cache can't stand. Invalidating
    // loads the survey again although its thirty minutes aren't over.
    if (isSurveyClosed(error)) void queryClient.invalidateQueries({ queryKey });
    showErrorNotification(
      {
        id: notificationId(source, NotificationType.Error, "failed-to-submit"),
        title: texts.errorFailedToSaveTitle,
        messages: [texts.errorFailedToSaveMessage],
      },
      error,
    );
  };
  return { save, handleFailure };
};
