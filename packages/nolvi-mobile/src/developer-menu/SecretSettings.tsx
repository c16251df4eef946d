/*
 * Lays out the secret menu: logs, wiping, build details, overrides and saving. One call of
 * useOverrideSettings holds the choices for the whole page, so what AppOverrides changes is what
 * the save button checks and stores. The wipe buttons and saving end in a reload of the app.
 */
import { useState } from "react";
import { cssBlock } from "ulk-ui/frame";
import { MobileButton } from "../controls/MobileButton.tsx";
import { PageSection } from "../frame/PageSection.tsx";
import { AppOverrides } from "./AppOverrides.tsx";
import { BuildInfo } from "./BuildInfo.tsx";
import { LogViewerModal } from "./LogViewerModal.tsx";
import { useOverrideSettings } from "./useOverrideSettings.ts";
import "./SecretPage.css";

/**
 * The same block name as in SecretPage, so both components share the styles of SecretPage.css.
 */
const css = cssBlock("nm-secret-page");

interface WipeButtonProps {
  label: string;
  /**
   * Only selects a style modifier. What gets wiped depends on onClick alone.
   */
  severity: "warning" | "danger";
  onClick: () => Promise<void>;
}

/**
 * Runs without asking for a confirmation. The promise is dropped, so onClick has to deal with its
 * own failures, as the restart in useOverrideSettings does for a failed wipe.
 */
const WipeButton = ({ label, severity, onClick }: WipeButtonProps) => (
  <MobileButton
    className={css.element("wipe-button", { severity })}
    color="Primary"
    expand="block"
    label={label}
    onClick={() => void onClick()}
  />
);

export const SecretSettings = () => {
  const settings = useOverrideSettings();
  const [showLogs, setShowLogs] = useState(false);
  return (
    <PageSection>
      <div className={css.element("button-section")}>
        <MobileButton
          label="Show logs"
          color="Primary"
          expand="block"
          onClick={() => setShowLogs(true)}
        />
        <WipeButton
          label="Wipe web storage data but keep overrides"
          severity="warning"
          onClick={settings.wipeWebStorage}
        />
        <WipeButton
          label="Wipe all data but keep overrides"
          severity="danger"
          onClick={settings.wipeAllData}
        />
      </div>
      <BuildInfo />
      <AppOverrides settings={settings} />
      <div className={css.element("button-section")}>
        <MobileButton
          label="Save settings"
          color="Primary"
          expand="block"
          disabled={!settings.isChanged}
          onClick={() => void settings.save()}
        />
        <WipeButton label="Clear everything" severity="danger" onClick={settings.clearEverything} />
      </div>
      <LogViewerModal show={showLogs} onClose={() => setShowLogs(false)} />
    </PageSection>
  );
};
