import { observer } from "mobx-react-lite";
import type { Ref } from "react";
import { SiteSelectorDropdown } from "./SiteSelectorDropdown.tsx";
import { useSingleSite } from "./useSingleSite.ts";
import "./SiteSelector.css";

interface SiteSelectorProps extends ReturnType<typeof useSingleSite> {
  /** Of the button that opens the choice. */
  ref?: Ref<HTMLButtonElement>;
}

/** The cinemas that films are shown for. Its place is kept until the chain's cinemas are loaded. */
export const SiteSelector = ({ isLoading, isSingleSite, ref }: SiteSelectorProps) =>
  isSingleSite ? null : (
    <div className="nm-site-selector">
      {!isLoading && <SiteSelectorDropdown hideHeader={false} ref={ref} />}
    </div>
  );
SiteSelector.displayName = "SiteSelector";

/** For a page that needs to know no more: it isn't drawn again when the chain's cinemas are there. */
export const OwnSiteSelector = observer(() => <SiteSelector {...useSingleSite()} />);
OwnSiteSelector.displayName = "OwnSiteSelector";
