import { useMemo } from "react";
import type { ReactNode } from "react";
import type { Film, FilmAvailability } from "ulk-domain/sales-api/contract";
import { FilmComponentContext } from "./FilmContextValue.ts";

interface FilmProviderProps {
  /** Undefined until loaded, like its availability. */
  film?: Film;
  filmId?: string;
  /** At the cinema that the children are about, or across all. */
  filmAvailability?: FilmAvailability;
  children: ReactNode;
}

/** Gives the children their film. */
export const FilmProvider = (props: FilmProviderProps) => {
  const { film, filmId = film?.id, filmAvailability, children } = props;
  const value = useMemo(
    () => ({ filmId, film, filmAvailability }),
    [filmId, film, filmAvailability],
  );
  return <FilmComponentContext value={value}>{children}</FilmComponentContext>;
};
FilmProvider.displayName = "FilmProvider";
