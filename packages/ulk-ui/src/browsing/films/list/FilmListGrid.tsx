/*
 * Lays the films out as a grid by handing them to `RowList`, with the caller drawing each film.
 */
import type { ReactNode } from "react";
import type { Film } from "ulk-domain/sales-api/contract";
import { RowList } from "../../../basics/row-list/RowList.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";

interface FilmListGridProps {
  films: readonly Film[];
  children: (film: Film) => ReactNode;
}

const css = cssBlock("wx-film-list-grid");
/**
 * The same block as in the carousel, so a film's elements are styled alike in both.
 */
const filmCss = cssBlock("wx-film-list-film");

export const FilmListGrid = ({ films, children }: FilmListGridProps) => (
  <RowList items={films} className={css.block()} itemClassName={filmCss.block()}>
    {children}
  </RowList>
);
FilmListGrid.displayName = "FilmListGrid";
