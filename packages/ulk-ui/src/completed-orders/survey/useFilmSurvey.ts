import { queryOptions, useQuery } from "@tanstack/react-query";
import { logger } from "ulk-domain/logger";
import { fetchSurvey, isFilmRatingScaleQuestion } from "ulk-domain/order/completion";
import type { SurveyResponse } from "ulk-domain/sales-api/contract";
import { queryClient } from "../../frame/queries/queryClient.ts";

/** In milliseconds. */
const freshDuration = 30 * 60_000;

/** The survey, if it begins with a question about the film. Others can't be shown on a ticket. */
const selectFilmSurvey = ({ survey }: SurveyResponse) => {
  const [firstPage] = survey.pages;
  if (!firstPage) {
    logger.warn("Unable to render survey prompt as survey has no pages.");
    return undefined;
  }
  const [question] = firstPage.questions;
  if (!question) {
    logger.warn("Unable to render survey prompt as first page has no questions.");
    return undefined;
  }
  if (!isFilmRatingScaleQuestion(question) || !question.range) {
    logger.warn(
      `Unable to render survey prompt as the first question has a type (${question.type}) which is not currently supported.`,
    );
    return undefined;
  }
  return { survey, question: { ...question, range: question.range } };
};
export type FilmSurvey = NonNullable<ReturnType<typeof selectFilmSurvey>>;

export const surveyQuery = (orderId: string) =>
  queryOptions({
    queryKey: ["survey", orderId],
    queryFn: () => fetchSurvey(orderId),
    staleTime: freshDuration,
  });

/** What the cinema asks after the film; undefined until it is loaded. */
export const useFilmSurvey = (orderId: string) =>
  useQuery({ ...surveyQuery(orderId), select: selectFilmSurvey }, queryClient).data;
