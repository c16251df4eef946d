/*
 * Shares the query value of one ticket, joined with five of its settings, among the components
 * drawn beneath it, so that they read both through a single hook instead of handing props down.
 */
import { use } from "react";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type { CompletedOrderQueryContextValue } from "../query/CompletedOrderQueryContext.ts";
import type { CompletedOrderProps } from "./CompletedOrder.defaults.ts";

type CompletedOrderComponentValue = CompletedOrderQueryContextValue &
  Pick<CompletedOrderProps, "config" | "displayText" | "assets" | "cdnOptions" | "events">;

export const CompletedOrderComponentContext =
  createComponentContext<CompletedOrderComponentValue>();

/** The ticket that a component is part of, with its settings. */
export const useCompletedOrderComponent = () => use(CompletedOrderComponentContext);
