import { useMobileConfig } from "nolvi-mobile-core/settings";
import type { MobileConfig } from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import type { ReactNode } from "react";
import { deepMerge } from "ulk-domain/records";
import { WexelUlkContextComponent } from "ulk-ui/root";
import { mobileSubcomponents } from "../controls/mobileSubcomponents.ts";
import { useAuthTokenContext } from "../context/AuthTokenContext.ts";
import { preloadInitialData, whenFirstDataLoaded } from "./preload.ts";
import { openUlkGate } from "./temporaryMobileCoreStore.ts";

/** In milliseconds. What is on the phone is there by then, and Home is drawn only once, with it. */
const longestWaitForStoredData = 50;

// Outside the component: with another function the cinema layer would start its session anew.
const onInitialised = async () => {
  const preloading = preloadInitialData();
  const isOver = new Promise((resolve) => setTimeout(resolve, longestWaitForStoredData));
  await Promise.race([whenFirstDataLoaded(), isOver]);
  openUlkGate();
  await preloading;
};

/** Starts the cinema layer and the component library with the chain's settings. */
export const UlkContextProvider = ({ children }: { children?: ReactNode }) => {
  const { ulkContext } = useMobileConfig();
  const { authTokenProvider } = useAuthTokenContext();
  const settings = useMemo(
    () =>
      deepMerge<MobileConfig["ulkContext"]>(ulkContext, {
        domain: { api: { authTokenProvider }, onInitialised },
      }),
    [ulkContext, authTokenProvider],
  );
  return (
    <WexelUlkContextComponent {...settings} subcomponents={mobileSubcomponents}>
      {children}
    </WexelUlkContextComponent>
  );
};
