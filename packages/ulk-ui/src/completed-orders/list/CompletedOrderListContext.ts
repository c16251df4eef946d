/*
 * Carries the list's data and settings to the components inside a ticket, which read them with the
 * hook instead of receiving them as props.
 */
import { use } from "react";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type { CompletedOrderListProps } from "./CompletedOrderList.defaults.ts";

type CompletedOrderListValue = Omit<CompletedOrderListProps, "children" | "className">;

export const CompletedOrderListContext = createComponentContext<CompletedOrderListValue>();

/** The list that a component is part of. */
export const useCompletedOrderListComponent = () => use(CompletedOrderListContext);
