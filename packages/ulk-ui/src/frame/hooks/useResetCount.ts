import { useState } from "react";

/** Counts how often loaded data has been reset, for example as the member has signed out. */
export const useResetCount = (hasData: boolean) => {
  const [seen, setSeen] = useState({ hasData, resets: 0 });
  if (seen.hasData !== hasData)
    setSeen({ hasData, resets: hasData ? seen.resets : seen.resets + 1 });
  return seen.resets;
};
