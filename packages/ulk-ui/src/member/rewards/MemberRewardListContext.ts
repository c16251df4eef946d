import { use } from "react";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type { MemberRewardListProps } from "./MemberRewardList.defaults.ts";

export const MemberRewardListContext = createComponentContext<MemberRewardListProps>();

/** The list that a component is part of. */
export const useMemberRewardList = () => use(MemberRewardListContext);
