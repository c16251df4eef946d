import { startTransition, useCallback, useState } from "react";

/** What a phone shows of a list at once: a search has to draw no more at each key. */
const rowsOfScreen = 12;
/** An old phone lays out more of them only in several frames. */
const rowsPerStep = 8;

interface Row {
  id: string;
}

/**
 * Rows stay where they are if only their data are new, or if only the one is missing that the guest has just
 * chosen.
 */
const haveSameRows = (items: readonly Row[], others: readonly Row[]) => {
  const [fewer, more] = items.length < others.length ? [items, others] : [others, items];
  if (more.length > fewer.length + 1) return false;
  const found = fewer.findIndex(({ id }, index) => id !== more[index]?.id);
  const first = found < 0 ? fewer.length : found;
  const skipped = more.length - fewer.length;
  return fewer.slice(first).every(({ id }, index) => id === more[first + index + skipped]?.id);
};

/** An old phone can't move hundreds of rows: those of longer lists stand still. */
const animatedAtMost = 20;

/**
 * The rows to draw of a long list: more are added whenever the element of `endRef` comes into view. A list
 * stays long while it loses row after row: animated rows are other elements, which lack the focus.
 */
export const useRowsInReach = <Item extends Row>(
  items: readonly Item[],
  firstRows = rowsOfScreen,
) => {
  const begun = { items, count: firstRows, isLong: items.length > animatedAtMost };
  const [drawn, setDrawn] = useState(begun);
  if (drawn.items !== items)
    setDrawn(haveSameRows(items, drawn.items) ? { ...drawn, items } : begun);

  // Another one after each step, so that the element is observed anew: it may have stayed in view.
  const endRef = useCallback(
    (end: Element | null) => {
      const observer = new IntersectionObserver((entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting))
          // Drawn between the frames of the guest's scrolling.
          startTransition(() => setDrawn({ ...drawn, count: drawn.count + rowsPerStep }));
      });
      if (end) observer.observe(end);
      return () => observer.disconnect();
    },
    [drawn],
  );
  return { rows: items.slice(0, drawn.count), endRef, isLong: drawn.isLong };
};
