import { Network } from "@capacitor/network";
import { useSyncExternalStore } from "react";
import { mobileCoreLogger } from "../logs/loggers.ts";

const NetworkConnectionStatus = { Online: "Online", Offline: "Offline" } as const;
type NetworkConnectionStatus = keyof typeof NetworkConnectionStatus;

/** Undefined until the phone has reported it. */
let current: NetworkConnectionStatus | undefined;
const listeners = new Set<() => void>();

const setStatus = (isConnected: boolean) => {
  current = isConnected ? NetworkConnectionStatus.Online : NetworkConnectionStatus.Offline;
  for (const notify of listeners) notify();
};

/** As the phone has reported last. */
export const isKnownToBeOffline = () => current === NetworkConnectionStatus.Offline;

/** If the state is unknown, the phone counts as online. */
export const isDeviceOffline = async () => {
  try {
    setStatus((await Network.getStatus()).connected);
    return isKnownToBeOffline();
  } catch (error) {
    mobileCoreLogger.warn("It isn't known whether there is a network.", error);
    return false;
  }
};

/** Watches the phone's connection. Returns a function that stops it. */
export const watchNetworkStatus = () => {
  void Network.getStatus().then(({ connected }) => setStatus(connected));
  const listener = Network.addListener("networkStatusChange", ({ connected }) => {
    if (connected) mobileCoreLogger.info("User agent connected to network.");
    else mobileCoreLogger.warn("User agent disconnected from network.");
    setStatus(connected);
  });
  return () => void listener.then(({ remove }) => remove());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Calls the listener now and with each change. Returns a function that removes it. */
export const subscribeToNetworkStatus = (onChange: (isOnline: boolean) => void) => {
  const listener = () => onChange(!isKnownToBeOffline());
  listener();
  return subscribe(listener);
};

export const useIsOffline = () => useSyncExternalStore(subscribe, isKnownToBeOffline);
