import { readFileSync } from "node:fs";

// In a browser the app uses the web halves of its plugins. Here it runs as on a phone: over the bridge that phones
// give to its page, to plugins that answer as theirs do.

const bridge = readFileSync(
  "node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js",
  "utf8",
);

/** In any browser */
interface PageOfPhone {
  addInitScript: (script: { content: string }) => unknown;
}

type PhoneSystem = "android" | "ios";

/** Each method gets some of them. */
interface Options {
  key: string;
  value: string;
  url: string;
  type: string;
  notifications: object[];
  eventName: string;
}

interface Call {
  callbackId: string;
  pluginId: string;
  methodName: string;
  options: Options;
}

interface PhonePage {
  androidBridge?: { postMessage: (call: string) => void; onmessage?: (answer: object) => void };
  webkit?: { messageHandlers: { bridge: { postMessage: (call: Call) => void } } };
  Capacitor: { PluginHeaders: object[]; fromNative: (answer: object) => void };
}

/** Runs in the page before the bridge. The phone's stores are the browser's, where tests look for them. */
const createPhone = (system: PhoneSystem) => {
  const page = window as unknown as PhonePage;
  const listeners: { event: string; callbackId: string }[] = [];

  const send = (answer: object) => {
    if (system === "ios") page.Capacitor.fromNative(answer);
    else page.androidBridge?.onmessage?.({ data: JSON.stringify(answer) });
  };
  const notify = (event: string, data: object) => {
    for (const { callbackId } of listeners.filter((listener) => listener.event === event))
      send({ callbackId, success: true, save: true, data });
  };

  const createStore = (prefix: string) => {
    const getKeys = () =>
      Object.keys(localStorage).flatMap((key) =>
        key.startsWith(prefix) ? key.slice(prefix.length) : [],
      );
    return {
      keys: () => ({ value: getKeys() }),
      get: ({ key }: Options) => ({ value: localStorage.getItem(prefix + key) }),
      set: ({ key, value }: Options) => localStorage.setItem(prefix + key, value),
      remove: ({ key }: Options) => localStorage.removeItem(prefix + key),
      clear: () => {
        for (const key of getKeys()) localStorage.removeItem(prefix + key);
      },
    };
  };

  const returnAddress = `${location.origin}/app-info.json`;
  const getReturnAddress = () => ({ redirectUrl: returnAddress });
  /** Until the page comes back or the guest closes it. */
  const showPaymentPage = ({ url, type }: Options) =>
    new Promise<void>((resolve) => {
      const view = window.open(url, "payment-view");
      const watch = setInterval(() => {
        const address = view?.location?.href;
        const hasReturned = address?.startsWith(returnAddress);
        if (!view?.closed && !hasReturned) return;
        clearInterval(watch);
        view?.close();
        // Providers give a token with a payment that went well.
        const success = type !== "Redirect" || Boolean(address?.includes("token="));
        const response = JSON.stringify({ type, success });
        notify(hasReturned ? "paymentComplete" : "viewDismissed", { response });
        resolve();
      }, 50);
    });

  const allow = () => ({ display: "granted" });
  const succeed = () => {};
  const plugins: Record<string, Record<string, (options: Options) => unknown>> = {
    Preferences: createStore("CapacitorStorage."),
    SecureStoragePlugin: createStore("cap_sec_"),
    PaymentView: {
      open: showPaymentPage,
      getEmbeddedPaymentRedirectUrl: getReturnAddress,
      getRedirectPaymentRedirectUrl: getReturnAddress,
    },
    LocalNotifications: {
      checkPermissions: allow,
      requestPermissions: allow,
      getPending: () => ({ notifications: JSON.parse(localStorage.getItem("reminders") ?? "[]") }),
      schedule: ({ notifications }) =>
        localStorage.setItem("reminders", JSON.stringify(notifications)),
      cancel: () => localStorage.removeItem("reminders"),
    },
    App: { exitApp: succeed },
    Device: { getLanguageTag: () => ({ value: navigator.language }) },
    Network: { getStatus: () => ({ connected: navigator.onLine }) },
    TextZoom: { getPreferred: () => ({ value: 1 }) },
    Keyboard: { hide: succeed, getResizeMode: succeed },
    SplashScreen: { hide: succeed },
    SystemBars: { setStyle: succeed },
    Datadog: { updateConsent: succeed },
  };

  const listen = (event: string, callbackId: string) => {
    listeners.push({ event, callbackId });
    // What has started the app waits until it listens.
    const tapped = localStorage.getItem("tapped-reminder");
    if (!tapped || event !== "localNotificationActionPerformed") return;
    localStorage.removeItem("tapped-reminder");
    notify(event, { notification: JSON.parse(tapped) });
  };

  const answer = async ({ callbackId, pluginId, methodName, options }: Call) => {
    const data = await plugins[pluginId]?.[methodName]?.(options);
    // No phone answers at once.
    setTimeout(() => send({ callbackId, success: true, save: false, data }), 10);
  };
  const postMessage = (call: Call) => {
    if (call.methodName === "addListener") listen(call.options.eventName, call.callbackId);
    else void answer(call);
  };
  if (system === "ios") page.webkit = { messageHandlers: { bridge: { postMessage } } };
  else page.androidBridge = { postMessage: (call) => postMessage(JSON.parse(call)) };

  document.addEventListener("visibilitychange", () =>
    notify("appStateChange", { isActive: !document.hidden }),
  );

  /** Once there is a bridge, it tells the app what the phone has. */
  return () => {
    page.Capacitor.PluginHeaders = Object.entries(plugins).map(([name, methods]) => ({
      name,
      methods: [
        ...Object.keys(methods).map((method) => ({ name: method, rtype: "promise" })),
        { name: "addListener" },
        { name: "removeListener" },
      ],
    }));
  };
};

/** From its next start on, the app runs as on such a phone. Payment pages have no bridge. */
export const becomePhone = (page: PageOfPhone, system: PhoneSystem) =>
  page.addInitScript({
    content: `if (!window.opener) {
      const offerPlugins = (${String(createPhone)})("${system}");
      ${bridge}
      offerPlugins();
    }`,
  });
