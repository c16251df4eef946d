import { useIonRouter } from "@ionic/react";
import { createContext, useCallback, useLayoutEffect, useRef } from "react";
import type { ReactNode } from "react";

type Router = ReturnType<typeof useIonRouter>;

/**
 * Returns the router at the time of a tap. Ionic's own hook renders whatever uses it again whenever a page opens:
 * all films of the lists behind it, while the guest waits for the page.
 */
export const RouterContext = createContext((): Router => {
  throw new Error("There is no router.");
});

export const RouterProvider = ({ children }: { children?: ReactNode }) => {
  const router = useIonRouter();
  const latest = useRef(router);
  useLayoutEffect(() => {
    latest.current = router;
  }, [router]);
  return <RouterContext value={useCallback(() => latest.current, [])}>{children}</RouterContext>;
};
