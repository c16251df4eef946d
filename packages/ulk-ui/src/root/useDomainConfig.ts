import { useEffect, useState } from "react";
import { configurationSettings } from "ulk-domain/configuration";
import type { Configuration } from "ulk-domain/configuration";
import type { DeepPartial } from "ulk-domain/records";
import { initialise } from "ulk-domain/start";

type Settings = DeepPartial<Configuration>;

/** Makes a function that starts the cinema layer once, unless somebody has done so before. */
const createStart = () => {
  let isStarted = !configurationSettings.isUnset();
  return (settings: Settings) => {
    if (isStarted) return;
    isStarted = true;
    initialise(settings);
  };
};

/** Starts the cinema layer with its settings, and hands it each new record of them. */
export const useDomainConfig = (settings: Settings | undefined) => {
  const [start] = useState(createStart);
  // Not in an effect: what is drawn below already reads the stores.
  if (settings) start(settings);
  useEffect(() => {
    if (settings) configurationSettings.setConfig(settings);
  }, [settings]);
};
