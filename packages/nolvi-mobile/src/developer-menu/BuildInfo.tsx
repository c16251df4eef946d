import { getPlatform } from "nolvi-mobile-core/device";
import { useEffect, useState } from "react";
import type { ReactNode } from "react";
import { Heading } from "ulk-ui/basics";
import { useI18n } from "ulk-ui/frame";
import { useAppConfigContext } from "../context/AppConfigContext.ts";
import { formatCmsCacheExpiry, getCmsCacheExpiry } from "./cmsCacheExpiry.ts";

const Info = ({ name, children }: { name: string; children: ReactNode }) => (
  <>
    <Heading level="h2">{name}</Heading>
    <p>{children}</p>
  </>
);

/** What runs here, against which state of the chain's content. */
export const BuildInfo = () => {
  const { gitInfo, appInfo } = useAppConfigContext();
  const i18n = useI18n();
  const [expiry, setExpiry] = useState<Date>();
  useEffect(() => void getCmsCacheExpiry().then(setExpiry), []);
  return (
    <>
      <Info name="App Git info">{gitInfo.commit}</Info>
      {/* The core is built from the same source, whatever the app's entry says of itself. */}
      <Info name="Core Git info">{import.meta.env.VITE_BUILD_COMMIT}</Info>
      <Info name="Build number">{appInfo.buildNumber}</Info>
      <Info name="Version number">{appInfo.version}</Info>
      <Info name="Platform">{getPlatform()}</Info>
      <p>{navigator.userAgent}</p>
      <Info name="CMS cache expiry">{formatCmsCacheExpiry(i18n, expiry)} (30 minutes)</Info>
    </>
  );
};
