import { startTransition, useEffect, useState } from "react";
import { whenPainted } from "../prefetch.ts";

/** False until the guest sees the first of what is rendered: what lies further down can wait until then. */
export const useIsPainted = () => {
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => {
    void whenPainted().then(() => startTransition(() => setIsPainted(true)));
  }, []);
  return isPainted;
};
