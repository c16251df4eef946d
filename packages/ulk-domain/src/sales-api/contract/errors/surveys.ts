/*
 * Defines the refusals for fetching an order's survey and for sending its answers, recognised by
 * the code in a 4xx body.
 */
import { apiErrorFamily } from "./apiErrorFamily.ts";
import type { CodeIn } from "./apiErrorFamily.ts";

/**
 * 16301 and 16302 mean the same as for wallet passes, but 16300 isn't listed, so that refusal
 * comes back unchanged.
 */
export const GetSurveyErrorCode = {
  InvalidOrderType: 16301,
  NoTickets: 16302,
  SurveyExpired: 50000,
  ShowtimeNotFinished: 50001,
  SurveysNotEnabledForSite: 50002,
} as const;
export type GetSurveyErrorCode = CodeIn<typeof GetSurveyErrorCode>;
export class GetSurveyError extends apiErrorFamily(
  "GetSurveyError",
  "Failed to get the the survey for the order.",
  GetSurveyErrorCode,
) {}

export const SetSurveyResponsesErrorCode = {
  NoSurveyForOrder: 50003,
  ResponsesCannotBeUpdated: 50004,
  InvalidResponse: 50005,
  CannotCompleteSurvey: 50006,
} as const;
export type SetSurveyResponsesErrorCode = CodeIn<typeof SetSurveyResponsesErrorCode>;
export class SetSurveyResponsesError extends apiErrorFamily(
  "SetSurveyResponsesError",
  "Failed to set survey for the order.",
  SetSurveyResponsesErrorCode,
) {}
