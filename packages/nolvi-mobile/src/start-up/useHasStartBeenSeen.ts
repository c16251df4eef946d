import { useEffect, useState } from "react";

/** In milliseconds. Below it the app would flash by its own start. */
const minimumStartTime = 700;

/** Whether the sign of a start was there long enough. Meanwhile the app gets ready behind it. */
export const useHasStartBeenSeen = () => {
  const [hasBeenSeen, setHasBeenSeen] = useState(false);
  useEffect(() => {
    if (hasBeenSeen) return undefined;
    const timer = setTimeout(() => setHasBeenSeen(true), minimumStartTime);
    return () => clearTimeout(timer);
  }, [hasBeenSeen]);
  return { hasBeenSeen, showAgain: () => setHasBeenSeen(false) };
};
