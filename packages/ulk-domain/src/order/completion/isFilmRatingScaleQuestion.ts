import { SurveyQuestionType } from "../../sales-api/contract/surveys.ts";
import type { SurveyQuestion } from "../../sales-api/contract/surveys.ts";

/** Whether the question asks the guest to rate the film. */
export const isFilmRatingScaleQuestion = ({ type, filmId }: SurveyQuestion) =>
  type === SurveyQuestionType.RatingScale && Boolean(filmId);
