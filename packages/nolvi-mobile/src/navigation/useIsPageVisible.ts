import { useIonViewDidEnter, useIonViewDidLeave } from "@ionic/react";
import { useState } from "react";

/** Pages stay mounted below others: only the visible one may act. */
export const useIsPageVisible = () => {
  const [isVisible, setIsVisible] = useState(true);
  useIonViewDidEnter(() => setIsVisible(true));
  useIonViewDidLeave(() => setIsVisible(false));
  return isVisible;
};
