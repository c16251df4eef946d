/** Records of one kind by their key, in the order given. Stores can't keep such maps. */
export class EntityMap<Entity, Key extends string | number = string> {
  /** The kind of record, for the message about a missing one. */
  entityName: string;
  map: Map<Key, Entity>;

  constructor(entityName: string, entries: Iterable<readonly [Key, Entity]>);
  /** `null` and absent lists, as the server sends them, make an empty map. */
  constructor(
    entityName: string,
    entities: Iterable<Entity> | null | undefined,
    keyField: keyof Entity,
  );
  constructor(entityName: string, entries: unknown, keyField?: keyof Entity) {
    this.entityName = entityName;
    this.map = new Map(
      keyField === undefined
        ? (entries as Iterable<readonly [Key, Entity]>)
        : Array.from((entries ?? []) as Iterable<Entity>, (entity) => [
            entity[keyField] as Key,
            entity,
          ]),
    );
  }

  get(key: Key): Entity {
    const entity = this.map.get(key);
    if (entity === undefined) throw new Error(`Cannot find ${this.entityName} with key '${key}'.`);
    return entity;
  }

  getOptional(key: Key): Entity | undefined {
    return this.map.get(key);
  }

  set(key: Key, entity: Entity): this {
    this.map.set(key, entity);
    return this;
  }

  has(key: Key): boolean {
    return this.map.has(key);
  }
}
