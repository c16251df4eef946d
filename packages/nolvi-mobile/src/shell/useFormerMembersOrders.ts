import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { reaction } from "mobx";
import { useEffect } from "react";
import { getMemberHash } from "ulk-domain/member/account";
import { isMemberSignedIn, rememberSession } from "ulk-domain/member/session";
import { abandonOrder, getOrderId } from "ulk-domain/order/lifecycle";
import { getUnfinishedOrders } from "../tickets/unfinishedOrders.ts";

/**
 * The server gives the tickets to whoever began the order, so the next member would pay for them, and read the
 * other's details.
 */
const endOrderOfOthers = async (memberHash: string) => {
  const unfinished = await getUnfinishedOrders();
  const buyersHash = unfinished.find(({ id }) => id === getOrderId())?.memberHash;
  if (buyersHash && buyersHash !== memberHash) abandonOrder();
};

const remove = async (memberHash: string, hasJustSignedIn: boolean) => {
  await endOrderOfOthers(memberHash);
  const { removeOrdersOfOthers } = await import("../tickets/changeOrders.ts");
  await removeOrdersOfOthers(memberHash, hasJustSignedIn);
};

/**
 * A session that the server has ended leaves its member's tickets and order on the phone, as does a backup whose token
 * can't be read. They go as soon as it is known that the next member is somebody else.
 */
export const useFormerMembersOrders = () =>
  useEffect(() => {
    const isFirstSession = rememberSession();
    return reaction(
      () => (isMemberSignedIn() ? getMemberHash() : undefined),
      (memberHash) => {
        if (memberHash)
          remove(memberHash, !isFirstSession()).catch((error: unknown) =>
            mobileCoreLogger.error("A former member's orders can't be removed.", error),
          );
      },
      { fireImmediately: true },
    );
  }, []);
