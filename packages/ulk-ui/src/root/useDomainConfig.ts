import { useEffect, useState } from "react";
import { configurationSettings } from "ulk-domain/configuration";
import type { Configuration } from "ulk-domain/configuration";
import type { DeepPartial } from "ulk-domain/records";
import { initialise } from "ulk-domain/start";

type Settings = DeepPartial<Configuration>;

/** Returns a function that starts the cinema layer, unless it has already been started. */
const createStart = () => {
  let isStarted = !configurationSettings.isUnset();
  return (settings: Settings) => {
    if (isStarted) return;
    isStarted = true;
    initialise(settings);
  };
};

/** Starts the cinema layer with its settings, and passes on later changes. */
export const useDomainConfig = (settings: Settings | undefined) => {
  const [start] = useState(createStart);
  // Not in an effect: children already read the stores in their first render.
  if (settings) start(settings);
  useEffect(() => {
    if (settings) configurationSettings.setConfig(settings);
  }, [settings]);
};
