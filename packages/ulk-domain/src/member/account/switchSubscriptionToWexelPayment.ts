/*
 * Switches the payment provider of the member's current subscription on the server, and gives
 * `changeMember` a function that derives the matching change of the stored member. A current
 * subscription must be loaded, as one in the future isn't enough.
 */
import { logger } from "../../logger/logger.ts";
import { rethrowIfNotError } from "../../records/fail.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { changeMember } from "./changeMember.ts";
import { assertMemberSignedIn } from "./memberGuards.ts";
import { getCurrentSubscription } from "./memberSubscriptions.ts";

const task = "Cannot change subscription to Wexel payment";

/** From now on the chain itself collects the payments for the member's subscription. */
export const switchSubscriptionToWexelPayment = async () => {
  assertMemberSignedIn(`${task} when no user is signed in.`);
  if (!getCurrentSubscription())
    throw new Error(
      `${task} when member details have not been loaded or the member has no subscriptions.`,
    );
  try {
    await changeMember(
      () =>
        ulkapiClient.instance.v1.loyalty.members.subscriptions.setWexelAsSubscriptionPaymentProvider(),
      ({ subscriptions }) => {
        // Looks at the member passed in, not at the one checked before the request. Without a
        // current subscription the change is empty.
        const current = subscriptions?.current;
        if (!current) return {};
        // Copies each level, so that the future subscription and the other billing details are
        // kept.
        const billingDetails = {
          ...current.billingDetails,
          billingError: undefined,
          isUsingThirdPartyPaymentProvider: false,
        };
        return { subscriptions: { ...subscriptions, current: { ...current, billingDetails } } };
      },
    );
  } catch (error) {
    // Leaves only real errors for the lines below, which read `message`.
    rethrowIfNotError(error);
    logger.error(error.message);
    throw error;
  }
};
