import { useMobileConfig } from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import type { ReactNode } from "react";
import { WexelUlkContextComponent } from "ulk-ui/root";
import { mobileSubcomponents } from "../controls/mobileSubcomponents.ts";
import { getDomainSettings } from "./cinemaLayer.ts";

/** Starts the component library with the chain's settings, and keeps the cinema layer's up to date. */
export const UlkContextProvider = ({ children }: { children?: ReactNode }) => {
  const { ulkContext } = useMobileConfig();
  const domain = useMemo(() => getDomainSettings(ulkContext.domain), [ulkContext]);
  return (
    <WexelUlkContextComponent {...ulkContext} domain={domain} subcomponents={mobileSubcomponents}>
      {children}
    </WexelUlkContextComponent>
  );
};
