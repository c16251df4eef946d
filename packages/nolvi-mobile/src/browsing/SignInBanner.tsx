/*
 * Draws a ticket stub with the chain's text that leads to the member page or the sign-in, or
 * nothing where the setting is off or the chain has no loyalty settings.
 */
import { useSharedConfiguration, useSharedLanguageText } from "nolvi-mobile-core/settings";
import { TicketStub } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { useNavigateToMemberOrSignIn } from "../navigation/destinations.ts";
import "./SignInBanner.css";

const css = cssBlock("nm-sign-in-banner");

/** Offers guests the chain's membership, if the chain wants that. */
export const SignInBanner = () => {
  const { signInBannerDescription } = useSharedLanguageText().components.general;
  const navigateToMemberOrSignIn = useNavigateToMemberOrSignIn();
  // Stands after the other hooks, so that each render calls them all in the same order.
  if (!useSharedConfiguration().loyalty?.signInBanner) return null;
  return (
    <TicketStub className={css.block()} onClick={navigateToMemberOrSignIn}>
      <span className={css.element("message")}>{signInBannerDescription}</span>
    </TicketStub>
  );
};
SignInBanner.displayName = "SignInBanner";
