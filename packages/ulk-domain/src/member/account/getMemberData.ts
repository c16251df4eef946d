import { getLastPayload } from "../../stores/loadable.ts";
import type { Loadable } from "../../stores/loadable.ts";
import { isMemberSignedIn } from "../session/isMemberSignedIn.ts";

/** What was loaded for the member, while they are signed in: a session that ends by itself leaves it. */
export const getMemberData = <Payload>(entry: Loadable<Payload> | undefined) =>
  isMemberSignedIn() ? getLastPayload(entry) : undefined;
