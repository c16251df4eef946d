import { use } from "react";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type { MemberTransactionListProps } from "./MemberTransactionList.defaults.ts";

export const MemberTransactionListContext = createComponentContext<MemberTransactionListProps>();

/** The list that a component is part of. */
export const useMemberTransactionList = () => use(MemberTransactionListContext);
