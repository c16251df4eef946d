import { useEffect, useState } from "react";
import { outletId } from "./useUnmountLeftPages.ts";

/** Whether an alert or a modal is open. Ionic itself only hides the pages below it, not what stands beside them. */
export const useIsBelowDialog = () => {
  const [isBelowDialog, setIsBelowDialog] = useState(false);
  useEffect(() => {
    const pages = document.getElementById(outletId);
    if (!pages) return undefined;
    const follow = () => setIsBelowDialog(pages.getAttribute("aria-hidden") === "true");
    const observer = new MutationObserver(follow);
    observer.observe(pages, { attributeFilter: ["aria-hidden"] });
    follow();
    return () => observer.disconnect();
  }, []);
  return isBelowDialog;
};
