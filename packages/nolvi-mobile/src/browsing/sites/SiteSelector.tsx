import { SiteSelectorDropdown } from "./SiteSelectorDropdown.tsx";
import type { useSingleSite } from "./useSingleSite.ts";
import "./SiteSelector.css";

/** The cinemas that films are shown for. Its place is kept until the chain's cinemas are loaded. */
export const SiteSelector = ({ isLoading, isSingleSite }: ReturnType<typeof useSingleSite>) =>
  isSingleSite ? null : (
    <div className="nm-site-selector">
      {!isLoading && <SiteSelectorDropdown hideHeader={false} />}
    </div>
  );
SiteSelector.displayName = "SiteSelector";
