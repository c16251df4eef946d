import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { isMemberSignedIn } from "../../member/session/isMemberSignedIn.ts";
import { separateOrders } from "./separateOrders.ts";

/** The orders of the member's visits that aren't over, as the phone stores them. */
export const fetchMemberOrders = async () => {
  if (!isMemberSignedIn()) return [];
  const { journeys, relatedData } =
    await ulkapiClient.instance.v1.loyalty.members.journeys.getCurrent();
  return separateOrders(
    journeys.flatMap(({ orders }) => orders),
    relatedData,
  );
};
