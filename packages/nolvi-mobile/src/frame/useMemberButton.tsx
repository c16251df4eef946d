/*
 * Chooses the app bar's member button from the configuration and the path of the page that draws
 * it. On the member page it signs out, and elsewhere it leads to the member's page or to sign-in.
 * There is no button where loyalty isn't configured, or on the other pages of the member area.
 */
import { useSharedConfiguration, useSharedLanguageText } from "nolvi-mobile-core/settings";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { useNavigateToMemberOrSignIn } from "../navigation/destinations.ts";
import {
  EnforcedSignInRoutePath,
  MemberRoutePath,
  OfflineRoutePath,
  RoutePrefix,
} from "../navigation/routePaths.ts";
import { useOwnPathname } from "../navigation/useNavigation.ts";
import type { AppBarButton } from "./AppBar.tsx";
import { LoyaltyHeaderButtonIcon } from "./LoyaltyHeaderButtonIcon.tsx";
import { useMemberAccountTexts, useSignMemberOut } from "./useSignMemberOut.ts";

/** Opens the member's pages, from every page that isn't one of them. */
export const useMemberButton = (): AppBarButton | undefined => {
  const { appBar } = useSharedLanguageText().components;
  const { signOutButtonLabel } = useMemberAccountTexts();
  const hasMembers = Boolean(useSharedConfiguration().loyalty);
  const [, signMemberOut] = useSignMemberOut();
  const navigateToMember = useNavigateToMemberOrSignIn();
  const pathname = useOwnPathname();
  // Returns only after the last hook: React needs the same hooks in the same order at each render.
  if (!hasMembers) return undefined;

  // Comes before the test of the member area, which would give no button if this path matched
  // there too.
  if (pathname.endsWith(MemberRoutePath.Member))
    return {
      ariaLabel: signOutButtonLabel,
      icon: <LoyaltyHeaderButtonIcon isMemberPage />,
      onClick: () => void signMemberOut(),
    };
  const isMemberArea = [
    RoutePrefix.Loyalty,
    EnforcedSignInRoutePath.EnforcedSignInOrSignUpPage,
    OfflineRoutePath.Offline,
  ].some((path) => pathname.includes(path));
  if (isMemberArea) return undefined;
  return {
    ariaLabel: isMemberSignedIn()
      ? appBar.memberSignedInButtonAriaLabel
      : appBar.memberNotSignedInButtonAriaLabel,
    icon: <LoyaltyHeaderButtonIcon isMemberPage={false} />,
    onClick: navigateToMember,
  };
};
