import { createContext, use } from "react";
import type { MobileConfig } from "./MobileConfig.ts";

export const MobileConfigContext = createContext<MobileConfig | undefined>(undefined);

export const useMobileConfig = () => {
  const config = use(MobileConfigContext);
  if (!config) throw new Error("useMobileConfig must be used within a MobileConfigContext");
  return config;
};

/** The texts for screens that have no content of the chain. */
export const useAppDisplayText = () => useMobileConfig().displayText;
