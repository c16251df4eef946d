/*
 * Carries the member from MemberContext to the components that show it; the member is undefined
 * until loaded.
 */
import { use } from "react";
import type { Member } from "ulk-domain/sales-api/contract";
import { createComponentContext } from "../../frame/createComponentContext.ts";

export const MemberComponentContext = createComponentContext<{ member?: Member }>();

/** The signed-in member, once loaded. */
export const useMemberContext = () => use(MemberComponentContext);
