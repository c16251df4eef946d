import { useState } from "react";
import { isDeepEqual } from "ulk-domain/records";

/** For records that are built for each render: gives back one object until its content changes. */
export const useUnchanged = <Value>(value: Value) => {
  const [kept, setKept] = useState({ value });
  if (kept.value === value || isDeepEqual(kept.value, value)) return kept.value;
  setKept({ value });
  return value;
};
