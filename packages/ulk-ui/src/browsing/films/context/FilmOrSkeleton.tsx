import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { Film } from "ulk-domain/sales-api/contract";
import { useConfig } from "../../../frame/useUlkContext.ts";
import { useFilmContext } from "./FilmContextValue.ts";

interface FilmOrSkeletonProps {
  /** Shown until the film is loaded, if the app uses skeletons. */
  skeleton: ReactNode;
  children: (film: Film) => ReactNode;
}

/** Renders the film of the surrounding component. */
export const FilmOrSkeleton = observer(({ skeleton, children }: FilmOrSkeletonProps) => {
  const { film } = useFilmContext();
  const { enableSkeletonLoadingIndicators } = useConfig();
  if (film) return children(film);
  return enableSkeletonLoadingIndicators ? skeleton : null;
});
FilmOrSkeleton.displayName = "FilmOrSkeleton";
