import { getLastPayload } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";

/** What to promote in one part of a page; nothing until that is loaded. */
export const getFenraFilmsForComponent = (componentId = "") =>
  getLastPayload(stores.browsingTemporary.data.fenraFilmsForComponent.get(componentId));
