/*
 * Describes a survey with its questions on pages, the answers given so far and the request that
 * saves answers. Answers lie in one flat list beside the pages and find their question by
 * questionId, so moving a question to another page leaves them valid.
 */
import type { Film } from "./films.ts";
import type { TranslatableText } from "./shared.ts";

export const SurveyStatus = {
  NotApplicable: "NotApplicable",
  NotReady: "NotReady",
  Ready: "Ready",
  Started: "Started",
  Completed: "Completed",
  Expired: "Expired",
  NotEnabled: "NotEnabled",
} as const;
export type SurveyStatus = keyof typeof SurveyStatus;

export const SurveyQuestionType = {
  RatingScale: "RatingScale",
  YesNoUnsure: "YesNoUnsure",
} as const;
export type SurveyQuestionType = keyof typeof SurveyQuestionType;

export const SurveyRatingDisplayType = {
  Stars: "Stars",
  Numbers: "Numbers",
} as const;
export type SurveyRatingDisplayType = keyof typeof SurveyRatingDisplayType;

export interface SurveyQuestion {
  id: string;
  type: SurveyQuestionType;
  title: TranslatableText;
  isRequired: boolean;
  /** Of a rating scale. */
  displayType?: SurveyRatingDisplayType;
  range?: { minimum: number; maximum: number; step: number };
  /** Set when the question rates the film. */
  filmId?: string;
}

export interface SurveyQuestionResponse {
  questionId: string;
  /**
   * A number for both question types, also for YesNoUnsure; the type beside it tells how to read
   * it.
   */
  response: number;
  type: SurveyQuestionType;
}

export interface Survey {
  status: SurveyStatus;
  title: TranslatableText;
  pages: { questions: SurveyQuestion[] }[];
  responses: SurveyQuestionResponse[];
}

export interface SurveyResponse {
  survey: Survey;
  relatedData: { films: Film[] };
}

/**
 * Answers and completion travel together, so answers can be saved while isCompleted is still
 * false.
 */
export interface SetSurveyResponsesRequest {
  responses: SurveyQuestionResponse[];
  isCompleted: boolean;
}
