import { useFoodAndBeverageConfiguration } from "nolvi-mobile-core/settings";
import { useEffect, useState } from "react";
import { configurationSettings } from "ulk-domain/configuration";

/** For the modal with the form for the tip, which is missing if the chain takes no tips. */
export const useOrderTips = () => {
  const isEnabled = Boolean(useFoodAndBeverageConfiguration().tips?.order);
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => configurationSettings.setConfig({ order: { tip: { isEnabled } } }), [isEnabled]);
  return {
    orderTipModalProps: isEnabled ? { show: isOpen, onClose: () => setIsOpen(false) } : undefined,
    openOrderTipFormModal: () => setIsOpen(true),
  };
};
