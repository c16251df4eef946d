import { openInSystemBrowser } from "nolvi-mobile-core/device";
import { useEffect, useEffectEvent } from "react";
import { getLinkAddress } from "ulk-domain/records";
import { isPlainClick } from "ulk-ui/basics";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { findRoute } from "../context/AppRoute.ts";
import { useAppNavigation } from "../navigation/useNavigation.ts";

/**
 * Opens the links of the chain's texts and markup. What leads out of the app opens outside it: a browser would load
 * it, and pages of the app too, in place of the open one, and that would end the booking.
 */
export const useOpenLinks = () => {
  const { routes } = useAppConfigContext();
  const { navigate } = useAppNavigation();
  const open = useEffectEvent((event: MouseEvent) => {
    // Also in markup, which has a document tree of its own.
    const link = event.composedPath().find((element) => element instanceof HTMLAnchorElement);
    const address = getLinkAddress(link?.getAttribute("href") ?? "");
    if (event.defaultPrevented || !link || !address || !isPlainClick(event)) return;
    if (/^(tel|mailto):/.test(address)) return;
    event.preventDefault();
    if (!address.startsWith("/")) openInSystemBrowser(address);
    else if (findRoute(routes, link.pathname)) navigate(link.pathname + link.search);
  });
  useEffect(() => {
    document.addEventListener("click", open);
    return () => document.removeEventListener("click", open);
  }, []);
};
