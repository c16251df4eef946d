/** The parts of pages that promote films. The service knows them by name. */
export const EntityType = { FilmList: 0, FilmHeroBanner: 1, FilmShowtimePicker: 2 } as const;
export type EntityType = (typeof EntityType)[keyof typeof EntityType];

export const getEntityTypeName = (entityType: EntityType): string => {
  const [name] = Object.entries(EntityType).find(([, value]) => value === entityType) ?? [];
  if (!name) throw new Error(`Received unexpected value for EntityType: '${String(entityType)}`);
  return name;
};

interface ViewedEntity {
  entityType: string;
  /** Distinguishes parts of one type. */
  componentId: string;
}

export interface ExperiencesRequest {
  context: {
    application: { salesChannelId: string; filmTerritoryShortCode?: string };
    /** Without a hash nobody is signed in. */
    customer: { loyaltyMemberIdHash?: string };
    journey: { viewedEntities: { current: ViewedEntity[] } };
  };
}

/** A film to promote. */
export interface PromotedEntity {
  id: string;
  sponsored: boolean;
}

export interface ExperiencesResponse {
  experiences: (ViewedEntity & {
    promoteEntity: { entityListToPromote: { entities: PromotedEntity[] } };
  })[];
}
