import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { reaction } from "mobx";
import { useEffect } from "react";
import { getMemberHash } from "ulk-domain/member/account";
import { isMemberSignedIn, rememberSession } from "ulk-domain/member/session";

const remove = async (memberHash: string, hasJustSignedIn: boolean) => {
  const { removeOrdersOfOthers } = await import("../tickets/changeOrders.ts");
  await removeOrdersOfOthers(memberHash, hasJustSignedIn);
};

/**
 * A session that the server has ended leaves its member's tickets on the phone, as does a backup whose token can't be
 * read. They go as soon as it is known that the next member is somebody else.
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
