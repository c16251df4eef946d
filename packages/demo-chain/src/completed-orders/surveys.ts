/*
 * Serves the survey about a visit and takes the guest's responses. Both operations first make sure
 * that the order has tickets and that its survey is open at the chain's current time. The
 * responses are kept in a map beside the orders, while the order itself keeps only the survey's
 * status, so storing responses has to update both.
 */
import type {
  Order,
  SetSurveyResponsesRequest,
  Survey,
  SurveyResponse,
  SurveyQuestion,
  TranslatableText,
} from "ulk-domain/sales-api/contract";
import { filmsOf } from "../browsing/catalogue.ts";
import { findShowtime } from "../browsing/schedule.ts";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { operations, refuse } from "../chain/operations.ts";
import { check, flag, list, number, oneOf, record, text } from "../chain/shapes.ts";
import { text as translatable } from "../chain/texts.ts";
import { saveOrder } from "../orders/orderResponse.ts";
import { completedOrder } from "../orders/orders.ts";
import { checkTickets } from "./checkTickets.ts";
import { orderNow } from "./state.ts";

const surveyExpired = 50000;
const showtimeNotFinished = 50001;
const responsesCannotBeUpdated = 50004;
const invalidResponse = 50005;

/**
 * By order id, with a separate map for each chain.
 */
const responsesOf = perChain(() => new Map<string, Survey["responses"]>());

/**
 * A film makes it a required question with 1 to 5 stars; without one it is optional, with numbers
 * from 1 to 10.
 */
const rating = (id: string, title: TranslatableText, filmId?: string): SurveyQuestion => ({
  id,
  type: "RatingScale",
  displayType: filmId ? "Stars" : "Numbers",
  title,
  isRequired: filmId !== undefined,
  range: { minimum: 1, maximum: filmId ? 5 : 10, step: 1 },
  filmId,
});

/**
 * Expects an order from orderNow, as the status is taken from it unchanged. The questions are the
 * same for all orders; only the film differs, and it is that of the first showtime.
 */
const surveyOf = (chain: Chain, order: Order): Survey => {
  const filmId = findShowtime(chain, order.showtimes[0]?.showtimeId ?? "")?.filmId;
  return {
    status: order.surveyStatus ?? "NotApplicable",
    title: translatable("How was your evening?", "Comment était votre soirée ?"),
    pages: [
      {
        questions: [
          rating(
            "film",
            translatable("How did you like the film?", "Le film vous a-t-il plu ?"),
            filmId,
          ),
        ],
      },
      {
        questions: [
          rating(
            "recommend",
            translatable(
              "How likely are you to recommend our cinema?",
              "Recommanderiez-vous notre cinéma ?",
            ),
          ),
          {
            id: "queue",
            type: "YesNoUnsure",
            title: translatable(
              "Did you have to wait at the counter?",
              "Avez-vous dû attendre au comptoir ?",
            ),
            isRequired: false,
          },
        ],
      },
    ],
    responses: responsesOf(chain).get(order.id) ?? [],
  };
};

/** The order, if its survey is open. */
const orderToSurvey = (chain: Chain, orderId: string) => {
  const entry = completedOrder(chain, orderId);
  const order = orderNow(chain, entry.order);
  // Checked before the status, so that an order without tickets gets its own error code.
  checkTickets(order);
  if (order.surveyStatus === "Expired") throw refuse(surveyExpired);
  if (order.surveyStatus === "NotReady") throw refuse(showtimeNotFinished);
  return { entry, order };
};

const responsesRequest = record<SetSurveyResponsesRequest>({
  responses: list(
    record<SetSurveyResponsesRequest["responses"][number]>({
      questionId: text,
      response: number,
      type: oneOf("RatingScale", "YesNoUnsure"),
    }),
  ),
  isCompleted: flag,
});

export const surveyOperations = operations({
  "GET orders/completed/{orderId}/survey": ({ chain, path }): SurveyResponse => {
    const survey = surveyOf(chain, orderToSurvey(chain, path.orderId).order);
    // Relies on the film question being the first one on the first page.
    const filmId = survey.pages[0]?.questions[0]?.filmId ?? "";
    const film = filmsOf(chain).get(filmId);
    return { survey, relatedData: { films: film ? [film] : [] } };
  },

  "PUT orders/completed/{orderId}/survey/responses": ({ chain, path, body }) => {
    const { responses, isCompleted } = check(body, responsesRequest);
    const { entry, order } = orderToSurvey(chain, path.orderId);
    // A survey that is only started can be sent again; the new list then replaces the old one as a
    // whole.
    if (order.surveyStatus === "Completed") throw refuse(responsesCannotBeUpdated);
    const questions = surveyOf(chain, order).pages.flatMap((page) => page.questions);
    // For the film, 4 fits and 6 doesn't, while 6 is fine for the recommendation. Questions
    // without a range take 0 to 2. A response to an unknown question never fits, as there is no
    // type to match.
    const fits = responses.every(({ questionId, response, type }) => {
      const question = questions.find(({ id }) => id === questionId);
      const { minimum, maximum } = question?.range ?? { minimum: 0, maximum: 2 };
      return question?.type === type && response >= minimum && response <= maximum;
    });
    // One response that doesn't fit refuses the whole request, before anything is stored.
    if (!fits) throw refuse(invalidResponse);
    responsesOf(chain).set(order.id, responses);
    saveOrder(chain, entry, { surveyStatus: isCompleted ? "Completed" : "Started" });
  },
});
