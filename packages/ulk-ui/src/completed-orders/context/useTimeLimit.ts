import { useEffect, useState } from "react";

/** Whether something has been running for longer than the limit, in milliseconds. */
export const useTimeLimit = (isRunning: boolean, limit: number) => {
  const [isExceeded, setIsExceeded] = useState(false);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(() => setIsExceeded(true), limit);
    return () => {
      clearTimeout(timer);
      setIsExceeded(false);
    };
  }, [isRunning, limit]);
  return isRunning && isExceeded;
};
