/*
 * Reads the survey of a completed order and sends the guest's responses, each with its own error
 * class for failures.
 */
import { GetSurveyError, SetSurveyResponsesError } from "./contract/errors/surveys.ts";
import type { SetSurveyResponsesRequest, SurveyResponse } from "./contract/surveys.ts";
import { surveyResponse } from "./defaults/orders.ts";
import type { Transport } from "./createTransport.ts";
import { failAs } from "./failures.ts";
import { path } from "./path.ts";

/** What a guest thinks of a visit. */
export const surveys = ({ get, put }: Transport) => ({
  getForOrder: (orderId: string) =>
    get<SurveyResponse>(path`orders/completed/${orderId}/survey`, {
      defaults: surveyResponse,
    }).catch(failAs(GetSurveyError)),
  // Goes to the path below the survey's own, such as orders/completed/o/survey/responses, and
  // resolves without a typed survey.
  setResponsesForOrder: (orderId: string, body: SetSurveyResponsesRequest) =>
    put(path`orders/completed/${orderId}/survey/responses`, body).catch(
      failAs(SetSurveyResponsesError),
    ),
});
