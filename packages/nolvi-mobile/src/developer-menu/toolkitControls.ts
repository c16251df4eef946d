import type { JSX as Toolkit, SelectChangeEventDetail, ToggleChangeEventDetail } from "@ionic/core";
import { defineCustomElement as defineSelectOption } from "@ionic/core/components/ion-select-option.js";
import { defineCustomElement as defineSelect } from "@ionic/core/components/ion-select.js";
import { defineCustomElement as defineToggle } from "@ionic/core/components/ion-toggle.js";
import type { ReactNode } from "react";

/**
 * The toolkit's components for React are one piece: with them every start of the app would load what
 * only this page has.
 */
export const defineToolkitControls = () => {
  defineSelect();
  defineSelectOption();
  defineToggle();
};

interface Content {
  children?: ReactNode;
  className?: string;
}

declare module "react" {
  namespace JSX {
    interface IntrinsicElements {
      "ion-select": Omit<Toolkit.IonSelect, "onIonChange"> &
        Content & { onionChange: (event: CustomEvent<SelectChangeEventDetail<string>>) => void };
      "ion-select-option": Toolkit.IonSelectOption & Content & { key: string };
      "ion-toggle": Omit<Toolkit.IonToggle, "onIonChange"> &
        Content & { onionChange: (event: CustomEvent<ToggleChangeEventDetail>) => void };
    }
  }
}
