import { useState } from "react";
import { isDeepEqual } from "ulk-domain/records";

/** The same object until its content changes, for records that are built for each render. */
export const useUnchanged = <Value>(value: Value) => {
  const [kept, setKept] = useState({ value });
  if (kept.value === value || isDeepEqual(kept.value, value)) return kept.value;
  setKept({ value });
  return value;
};
