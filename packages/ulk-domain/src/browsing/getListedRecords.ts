import { mapDefined } from "../records/lists.ts";
import { getLastPayload } from "../stores/loadable.ts";
import type { Loadable } from "../stores/loadable.ts";

/** The records of a list of ids, without those not loaded; undefined until the list is loaded. */
export const getListedRecords = <Id, Entity>(
  list: Loadable<readonly Id[]> | undefined,
  getRecord: (id: Id) => Entity | undefined,
): Entity[] | undefined => {
  const ids = getLastPayload(list);
  return ids && mapDefined(ids, getRecord);
};
