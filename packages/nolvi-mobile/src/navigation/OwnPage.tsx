import { createContext, useLayoutEffect, useMemo, useRef } from "react";
import type { ReactNode } from "react";
import { useParams, useResolvedPath } from "react-router";
import { useUnchanged } from "ulk-ui/frame";

interface OwnPageValue {
  pathname: string;
  /** The path's parameters, decoded. */
  params: Readonly<Record<string, string>>;
  /** Tells whether the page that asks is the one the guest sees. What belongs to no page may always act. */
  isOnTop: () => boolean;
}

/** What a page knows of itself, also while another opens over it. */
export const OwnPageContext = createContext<OwnPageValue>({
  pathname: "/",
  params: {},
  isOnTop: () => true,
});

/** Ionic matches the address as it stands, so its parameters are still encoded. */
const decodeParams = (params: Readonly<Record<string, string | undefined>>) =>
  Object.fromEntries(
    Object.entries(params).map(([name, value = ""]) => [name, decodeURIComponent(value)]),
  );

/**
 * Around each page: what it has begun may end when the guest has left it. The router's own hooks would render
 * the whole page again each time that any page opens, and a new one twice before the guest sees it.
 */
export const OwnPage = ({ children }: { children?: ReactNode }) => {
  const { pathname } = useResolvedPath(".");
  const params = useUnchanged(useParams());
  const ownPathname = useRef<string>(undefined);
  useLayoutEffect(() => {
    ownPathname.current = pathname;
    // This path may be opened anew, as another page.
    return () => {
      ownPathname.current = undefined;
    };
  }, [pathname]);
  const value = useMemo(
    () => ({
      pathname,
      params: decodeParams(params),
      isOnTop: () => ownPathname.current === location.pathname,
    }),
    [pathname, params],
  );
  return <OwnPageContext value={value}>{children}</OwnPageContext>;
};
