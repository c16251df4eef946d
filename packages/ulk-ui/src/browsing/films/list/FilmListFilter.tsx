/*
 * Names the filter options that guests can clear and offers a button that clears them all. It
 * draws nothing without a filter or when no such option is set, so a click on the button removes
 * the whole element, and the focus has to be moved on.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { flushSync } from "react-dom";
import { Button } from "../../../basics/button/Button.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import { getFilterOptionLabel } from "../../filters/getFilterOptionLabel.ts";
import { clearOptions, getClearableOptions } from "./clearableOptions.ts";
import type { FilmListProps } from "./FilmList.defaults.ts";

const css = cssBlock("wx-film-list-filter");

/** Says what the films are filtered by, which guests set days ago, and clears it. */
export const FilmListFilter = observer(({ config, displayText }: FilmListProps) => {
  const ulk = useUlkContext();
  const root = useRef<HTMLDivElement>(null);
  const filterId = config.filter?.filterId;
  const options = filterId ? getClearableOptions(filterId) : [];
  if (!filterId || options.length === 0) return null;
  // An option may have no label, such as a genre whose films are gone. It is left out of the text,
  // but the button still clears it.
  const labels = options.map(({ key, value }) => getFilterOptionLabel(key, value, ulk));
  return (
    <div ref={root} className={css.block()}>
      <span className={css.element("options")}>{labels.filter(Boolean).join(", ")}</span>
      <Button
        className={css.element("clear-button")}
        color="Tertiary"
        label={displayText.noFilmsForFilterClearButtonLabel}
        onClick={() => {
          // Both are read before clearing, since afterwards the button is gone and `root.current`
          // is null. The films must be the next element after this one, or the focus finds no
          // target.
          const hasFocus = root.current?.contains(document.activeElement);
          const films = root.current?.nextElementSibling;
          // Makes React update the page at once, so that the search for the first link or button
          // sees the new films.
          flushSync(() => clearOptions(filterId));
          // Not before: the page would follow a film with the focus to its new place, far below.
          if (hasFocus)
            films?.querySelector<HTMLElement>("a[href], button")?.focus({ preventScroll: true });
        }}
      />
    </div>
  );
});
FilmListFilter.displayName = "FilmListFilter";
