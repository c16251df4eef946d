import type { TabOrientation } from "./TabItem.ts";

const steps: Record<TabOrientation, Record<string, number>> = {
  horizontal: { ArrowLeft: -1, ArrowRight: 1 },
  vertical: { ArrowUp: -1, ArrowDown: 1 },
};

/** Where a pressed key leads from a tab, if anywhere. After the last tab comes the first one again. */
export const findTabForKey = (
  key: string,
  current: number,
  count: number,
  orientation: TabOrientation,
) => {
  if (key === "Home") return 0;
  if (key === "End") return count - 1;
  const step = steps[orientation][key];
  return step && (current + step + count) % count;
};
