/*
 * Draws the settings with which a developer overrides the app: a choice of tenant and three
 * switches. The values come from the settings object and changes go back through it, so the
 * component itself keeps nothing but whether a confirmation is open. Two switches take effect at
 * once, while turning on the CMS fallbacks first asks.
 */
import { IonSelect, IonSelectOption, IonToggle } from "@ionic/react";
import { useState } from "react";
import { Heading } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { MobileConfirmationModal } from "../controls/MobileConfirmationModal.tsx";
import type { useOverrideSettings } from "./useOverrideSettings.ts";

const css = cssBlock("nm-secret-page");

interface SwitchProps {
  label: string;
  /**
   * A setting that has no value yet counts as off.
   */
  isOn?: boolean;
  onSwitch: (isOn: boolean) => void;
}

/**
 * A row whose toggle shows what its owner says. The new position is reported through onSwitch, and
 * the owner has to pass it back as isOn.
 */
const Switch = ({ label, isOn = false, onSwitch }: SwitchProps) => (
  <li className={css.element("row")}>
    <IonToggle
      className={css.element("control")}
      checked={isOn}
      onIonChange={({ detail }) => onSwitch(detail.checked)}
    >
      {label}
    </IonToggle>
  </li>
);

export const AppOverrides = ({
  settings,
}: {
  settings: ReturnType<typeof useOverrideSettings>;
}) => {
  // The change function is given just the setting that was switched, not the whole set.
  const { switches, change } = settings;
  // While true it also holds the fallback switch on. On declining it turns false, the stored
  // setting is still off, and so the toggle moves back. Turning the switch off skips the question.
  const [isConfirming, setIsConfirming] = useState(false);
  return (
    <>
      <Heading level="h2" className={css.element("overrides-heading")}>
        App overrides
      </Heading>
      <ul>
        <li className={css.element("row")}>
          <IonSelect
            className={css.element("control")}
            label="Tenant"
            okText="OK"
            cancelText="Cancel"
            interfaceOptions={{ cssClass: css.element("tenants") }}
            value={settings.address}
            onIonChange={({ detail }) => settings.selectEnvironment(detail.value)}
          >
            {settings.environments.map(({ cmsApiTenantUrl, environmentName }) => (
              <IonSelectOption key={cmsApiTenantUrl} value={cmsApiTenantUrl}>
                {environmentName}
              </IonSelectOption>
            ))}
          </IonSelect>
        </li>
        <Switch
          label="Hide advanced booking"
          isOn={switches.hideAdvancedBooking}
          onSwitch={(hideAdvancedBooking) => change({ hideAdvancedBooking })}
        />
        <Switch
          label="Enable CMS data fallbacks"
          // Ionic has already switched it: switch it back if the confirmation is declined.
          isOn={isConfirming || switches.allowCmsDataExampleFallbacks}
          onSwitch={(isOn) =>
            isOn ? setIsConfirming(true) : change({ allowCmsDataExampleFallbacks: false })
          }
        />
        <Switch
          label="Enable alternative theme"
          isOn={switches.enableAlternativeTheme}
          onSwitch={(enableAlternativeTheme) => change({ enableAlternativeTheme })}
        />
      </ul>
      <MobileConfirmationModal
        show={isConfirming}
        heading="Confirm Using CMS Data Overrides"
        message="This can cause unreliable behaviour and should only be used as a last resort when the CMS is down."
        acceptLabel="Confirm"
        onAccept={() => {
          // Once the confirmation ends, the stored setting alone keeps the toggle on. Without this
          // call accepting would look the same as declining.
          change({ allowCmsDataExampleFallbacks: true });
          setIsConfirming(false);
        }}
        cancelLabel="Cancel"
        onCancel={() => setIsConfirming(false)}
      />
    </>
  );
};
