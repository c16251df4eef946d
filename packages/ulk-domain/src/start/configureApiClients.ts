/*
 * Connects the settings to the API clients through MobX: each autorun updates its client at once
 * and again when a setting it has read changes. The sales and rules clients share one token
 * provider. Updates go on until the caller runs the returned disposers.
 */
import { autorun, compareStructural, computed } from "mobx";
import { configurationSettings } from "../configuration/configurationSettings.ts";
import { fenraRulesClient } from "../marketing-rules/fenraRulesClient.ts";
import { cdnClient } from "../media/cdnClient.ts";
import { memberSession } from "../member/session/memberSession.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { createAuthTokenProvider } from "./createAuthTokenProvider.ts";
import { createMemberTokenProvider } from "./createMemberTokenProvider.ts";

const { data } = configurationSettings;

/**
 * Creates the clients of all servers, and replaces each when its settings change. The bearer token
 * is kept while the host's provider stays the same. Returns the disposers.
 */
export const configureApiClients = () => {
  const hostProvider = computed(() => data.api.authTokenProvider);
  // Compared by content, so an equal authentication object put in place of the old one doesn't
  // create a new member token provider.
  const authentication = computed(() => data.loyalty.authentication, {
    equals: compareStructural,
  });
  // Kept apart from the autoruns, so a change to another API setting updates the client with the
  // same provider.
  const authTokenProvider = computed(() => createAuthTokenProvider(hostProvider.get()));
  const memberTokenProvider = computed(() => createMemberTokenProvider(authentication.get()));

  return [
    autorun(() =>
      ulkapiClient.update({
        ...data.api,
        authTokenProvider: authTokenProvider.get(),
        loyaltyAuthTokenProvider: memberTokenProvider.get(),
        memberSession,
        clientId: "ULK",
      }),
    ),
    autorun(() =>
      fenraRulesClient.update({ ...data.fenra, authTokenProvider: authTokenProvider.get() }),
    ),
    autorun(() => cdnClient.update(data.cdn)),
  ];
};
