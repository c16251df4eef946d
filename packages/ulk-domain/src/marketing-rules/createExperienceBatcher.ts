import type { ExperiencesResponse, ExperiencesRequest } from "./experiences.ts";

type Send = (request: ExperiencesRequest) => Promise<ExperiencesResponse>;

interface Batch {
  request: ExperiencesRequest;
  response: Promise<ExperiencesResponse>;
}

/** Requests for another member or sales channel never go out together. */
const getGroupKey = ({ context: { application, customer } }: ExperiencesRequest) =>
  JSON.stringify([application.salesChannelId, customer.loyaltyMemberIdHash]);

const merge = ({ context }: ExperiencesRequest, other: ExperiencesRequest): ExperiencesRequest => {
  const viewed = [context, other.context].flatMap(({ journey }) => journey.viewedEntities.current);
  return { context: { ...context, journey: { viewedEntities: { current: viewed } } } };
};

/**
 * Merges the requests that the parts of a page send within a short time into one. All of them get
 * its response or its failure.
 */
export const createExperienceBatcher = (send: Send, windowInMilliseconds: number): Send => {
  if (windowInMilliseconds < 0)
    throw new Error("Argument 'requestWindowInMillis' cannot be negative.");
  if (windowInMilliseconds === 0) return send;
  const waiting = new Map<string, Batch>();

  return (request) => {
    const group = getGroupKey(request);
    const joined = waiting.get(group);
    if (joined) {
      joined.request = merge(joined.request, request);
      return joined.response;
    }
    const batch: Batch = {
      request,
      response: new Promise((resolve) => {
        setTimeout(() => {
          waiting.delete(group);
          resolve(send(batch.request));
        }, windowInMilliseconds);
      }),
    };
    waiting.set(group, batch);
    return batch.response;
  };
};
