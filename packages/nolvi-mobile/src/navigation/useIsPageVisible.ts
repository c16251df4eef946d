import { useIonViewDidEnter, useIonViewDidLeave } from "@ionic/react";
import { useState } from "react";

/** Pages stay mounted beneath others: only the one on top may act. */
export const useIsPageVisible = () => {
  const [isVisible, setIsVisible] = useState(true);
  useIonViewDidEnter(() => setIsVisible(true));
  useIonViewDidLeave(() => setIsVisible(false));
  return isVisible;
};
