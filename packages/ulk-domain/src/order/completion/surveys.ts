/*
 * Tells whether an order's survey can still be answered, and loads or saves its answers on the
 * server by order id. Nothing is kept here between calls.
 */
import type { SurveyResponse } from "../../sales-api/contract/surveys.ts";
import { SurveyStatus } from "../../sales-api/contract/surveys.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { isCompletedStandardOrder } from "../lifecycle/orderKinds.ts";

/**
 * Undefined is part of the type so that an order without a survey status can be looked up too; it
 * counts as not open.
 */
const openStatuses: readonly (SurveyStatus | undefined)[] = [
  SurveyStatus.Ready,
  SurveyStatus.Started,
];

/** Whether the guest can say how the visit was. */
export const isSurveyOpen = (order: Order) =>
  isCompletedStandardOrder(order) && openStatuses.includes(order.surveyStatus);

export const fetchSurvey = (orderId: string): Promise<SurveyResponse> =>
  ulkapiClient.instance.v1.surveys.getForOrder(orderId);

/** Saves answers; the survey stays open for more. */
export const saveSurveyResponses = (
  orderId: string,
  responses: SurveyResponse["survey"]["responses"],
) =>
  ulkapiClient.instance.v1.surveys.setResponsesForOrder(orderId, { responses, isCompleted: false });
