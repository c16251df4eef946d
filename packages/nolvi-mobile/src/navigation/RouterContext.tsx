import { useIonRouter } from "@ionic/react";
import { createContext, useCallback, useLayoutEffect, useMemo, useRef } from "react";
import type { ReactNode } from "react";
import { useNavigate } from "react-router";

export interface Router extends Pick<ReturnType<typeof useIonRouter>, "push" | "routeInfo"> {
  /** To the page before in the browser's history. Ionic's own function leaves pages out. */
  goBack: () => void;
}

/**
 * Returns the router at the time of a tap. Ionic's own hook renders whatever uses it again whenever a page opens:
 * all films of the lists behind it, while the guest waits for the page.
 */
export const RouterContext = createContext((): Router => {
  throw new Error("There is no router.");
});

/** That of the visible page. Ionic's own hook renders what uses it several times for each page that opens. */
export const PathnameContext = createContext("/");

export const RouterProvider = ({ children }: { children?: ReactNode }) => {
  const ionRouter = useIonRouter();
  const navigate = useNavigate();
  const router = useMemo(
    (): Router => ({ ...ionRouter, goBack: () => navigate(-1) }),
    [ionRouter, navigate],
  );
  const latest = useRef(router);
  useLayoutEffect(() => {
    latest.current = router;
  }, [router]);
  return (
    <RouterContext value={useCallback(() => latest.current, [])}>
      <PathnameContext value={ionRouter.routeInfo.pathname}>{children}</PathnameContext>
    </RouterContext>
  );
};
