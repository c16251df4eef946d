import { compareStructural, configure, reaction, runInAction } from "mobx";
import { clearFenraFilms } from "../browsing/fenraFilms.ts";
import type { Configuration } from "../configuration/Configuration.ts";
import { configurationSettings } from "../configuration/configurationSettings.ts";
import { logger, loggerInstance } from "../logger/logger.ts";
import { LogLevel } from "../logger/LogProvider.ts";
import { isMemberSignedIn } from "../member/session/isMemberSignedIn.ts";
import { onSessionEvent } from "../member/session/sessionEvents.ts";
import { readToken } from "../member/session/storedToken.ts";
import { verifyMemberSession } from "../member/session/verifyMemberSession.ts";
import { clearCompletedOrders } from "../order/contents/completedOrders.ts";
import { abandonOrder } from "../order/lifecycle/abandonOrder.ts";
import {
  setOrderCustomerOnSignIn,
  updateOrderCustomerOnChange,
} from "../order/lifecycle/followMember.ts";
import { changeGuest } from "../order/lifecycle/guest.ts";
import type { DeepPartial } from "../records/deepMerge.ts";
import { hydrateDomainStores, stores } from "../stores/stores.ts";
import { checkBuildCommit } from "./checkBuildCommit.ts";
import { configureApiClients } from "./configureApiClients.ts";

const { data, setConfig } = configurationSettings;

const configureLogger = ({ thresholdLevel, messagePrefix }: Configuration["logger"]) =>
  loggerInstance.configure("console", {
    thresholdLevel: typeof thresholdLevel === "string" ? LogLevel[thresholdLevel] : thresholdLevel,
    messagePrefix,
  });

const startSession = async () => {
  try {
    await verifyMemberSession(true);
    await data.onInitialised?.();
  } catch (error) {
    logger.error("Failed to start the cinema layer.", error);
  }
};

const forgetDiscounts = () => stores.salesData.data.discountAvailabilitiesByOffer.clear();

/**
 * Orders follow a member who signs in or out, or changes their details. Promoted films and discounts
 * depend on who is signed in.
 */
const followSession = () =>
  onSessionEvent({
    signedIn: async () => {
      clearFenraFilms();
      await setOrderCustomerOnSignIn();
    },
    signedOut: () => {
      clearFenraFilms();
      runInAction(forgetDiscounts);
      abandonOrder();
      changeGuest();
      clearCompletedOrders();
    },
    // What the guest is ordering goes on without the member.
    refused: clearFenraFilms,
    changed: updateOrderCustomerOnChange,
  });

/** Another tab may have signed somebody in or out, or stored newer data. */
const followOtherTabs = () => {
  readToken().catch((error: unknown) => logger.error("Cannot read the session.", error));
  if (isMemberSignedIn()) stores.loyalty.hydrate();
};

let disposers: (() => void)[] = [];

/**
 * Starts the cinema layer, once a page load. From then on clients, logger and session follow the
 * settings. `onInitialised` is called when it is known whether a member is signed in, and again
 * only after a change of itself, of the sales server or of the way to sign in.
 */
export const initialise = (settings: DeepPartial<Configuration>) => {
  configure({ enforceActions: "observed" });
  checkBuildCommit();
  hydrateDomainStores();
  setConfig(settings);

  for (const dispose of disposers) dispose();
  disposers = [
    ...configureApiClients(),
    followSession(),
    // At once: the rest of a sign-in may take longer, and the page that led to it goes on.
    reaction(isMemberSignedIn, (isSignedIn) => {
      if (!isSignedIn) return;
      forgetDiscounts();
      changeGuest();
    }),
    reaction(() => data.logger, configureLogger, { fireImmediately: true }),
    reaction(
      () => [data.api, data.loyalty.authentication, data.onInitialised],
      () => void startSession(),
      { equals: compareStructural, fireImmediately: true },
    ),
  ];
  // A second call doesn't add the same listener again.
  globalThis.window?.addEventListener("focus", followOtherTabs);
};
