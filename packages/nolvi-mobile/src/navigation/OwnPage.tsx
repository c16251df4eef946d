import { createContext, useCallback, useLayoutEffect, useRef } from "react";
import type { ReactNode } from "react";
import { useResolvedPath } from "react-router";

/** Tells whether the page that asks is the one the guest sees. What belongs to no page may always act. */
export const IsOnTopContext = createContext((): boolean => true);

/** Around each page: what it has begun may end when the guest has left it. */
export const OwnPage = ({ children }: { children?: ReactNode }) => {
  const { pathname } = useResolvedPath(".");
  const ownPathname = useRef<string>(undefined);
  useLayoutEffect(() => {
    ownPathname.current = pathname;
    // The same path may be opened anew, as another page.
    return () => {
      ownPathname.current = undefined;
    };
  }, [pathname]);
  return (
    <IsOnTopContext value={useCallback(() => ownPathname.current === location.pathname, [])}>
      {children}
    </IsOnTopContext>
  );
};
