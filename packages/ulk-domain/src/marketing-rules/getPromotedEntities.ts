/*
 * Asks the rules client for the films of one page part and picks that part's share from the
 * answer. The client may merge calls made close together, so a response can hold experiences for
 * other parts as well.
 */
import { Logger } from "../logger/logger.ts";
import { rethrowIfNotError } from "../records/fail.ts";
import { getEntityTypeName } from "./experiences.ts";
import type { EntityType, PromotedEntity } from "./experiences.ts";
import { fenraRulesClient } from "./fenraRulesClient.ts";

interface PromotedFilmsRequest {
  entityType: EntityType;
  componentId: string;
  isFenraIntegrationEnabled: boolean;
  /** Of the signed-in member. */
  memberIdHash?: string;
  salesChannelId: string;
  filmTerritoryShortCode?: string;
}

const fenraLogger = new Logger({ messagePrefix: "Wexel Fenra" });

/** The films to promote in one part of a page; none while the service is switched off. */
export const getPromotedEntities = async (
  request: PromotedFilmsRequest,
): Promise<PromotedEntity[]> => {
  if (!request.isFenraIntegrationEnabled) return [];
  const { componentId, memberIdHash, salesChannelId, filmTerritoryShortCode } = request;
  // Outside the try block: an unknown type rejects the call without being logged here.
  const entityType = getEntityTypeName(request.entityType);
  try {
    const { experiences } = await fenraRulesClient.instance.getExperiences({
      context: {
        application: { salesChannelId, filmTerritoryShortCode },
        customer: { loyaltyMemberIdHash: memberIdHash },
        journey: { viewedEntities: { current: [{ entityType, componentId }] } },
      },
    });
    // Type and id must both match, as parts of different types may share an id.
    const own = experiences.find(
      (experience) =>
        experience.entityType === entityType && experience.componentId === componentId,
    );
    return own?.promoteEntity.entityListToPromote.entities ?? [];
  } catch (error) {
    rethrowIfNotError(error);
    // Runs for each caller, so a failed batch of two parts is logged twice.
    fenraLogger.error(error.message);
    throw error;
  }
};
