import { startTransition, useEffect, useState } from "react";
import { whenIdle } from "../prefetch.ts";

/** In milliseconds, on a page that is never idle. */
const longestWait = 300;

/** False until the guest sees the first of what is rendered: what lies further down can wait until then. */
export const useIsPainted = () => {
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => {
    void whenIdle(longestWait).then(() => startTransition(() => setIsPainted(true)));
  }, []);
  return isPainted;
};
