import type { ReactNode } from "react";
import type { CinemaEvent } from "ulk-domain/sales-api/contract";
import { useConfig } from "../../../frame/useUlkContext.ts";
import { useEventContext } from "./EventContextValue.ts";

interface EventOrSkeletonProps {
  /** Shown until the event is loaded, if the app uses skeletons. */
  skeleton: ReactNode;
  children: (event: CinemaEvent) => ReactNode;
}

/** Renders the event of the surrounding component. */
export const EventOrSkeleton = ({ skeleton, children }: EventOrSkeletonProps) => {
  const { event } = useEventContext();
  const { enableSkeletonLoadingIndicators } = useConfig();
  if (event) return children(event);
  return enableSkeletonLoadingIndicators ? skeleton : null;
};
EventOrSkeleton.displayName = "EventOrSkeleton";
