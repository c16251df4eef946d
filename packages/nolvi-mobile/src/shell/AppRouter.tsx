import { IonReactRouter } from "@ionic/react-router";
import { isKnownToBeOffline } from "nolvi-mobile-core/device";
import { useState } from "react";
import type { ReactNode } from "react";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { RouterProvider } from "../navigation/RouterContext.tsx";
import { EnforcedSignInRoutePath, OfflineRoutePath } from "../navigation/routePaths.ts";
import { useIsSignInRequired } from "../navigation/useIsSignInRequired.ts";
import { useHomePath } from "../navigation/useNavigation.ts";
import { createGuardedWindow } from "./createGuardedWindow.ts";

const guardedWindow = createGuardedWindow();

const future = { v7_startTransition: false, v7_relativeSplatPath: true };

interface AppRouterProps {
  firstPath: string;
  children?: ReactNode;
}

/**
 * The app always starts on its first page, whatever address the web view had. Its place in the browser's history
 * stays: pages from before a reload can still be reached there.
 */
export const AppRouter = ({ firstPath, children }: AppRouterProps) => {
  useState(() => guardedWindow.history.replaceState(window.history.state, "", firstPath));
  return (
    <IonReactRouter window={guardedWindow} future={future}>
      <RouterProvider>{children}</RouterProvider>
    </IonReactRouter>
  );
};

/** The first page: sign-in if the chain requires it, the guest's tickets when offline. */
export const useFirstPath = () => {
  const homePath = useHomePath();
  const isSignInRequired = useIsSignInRequired();
  const [firstPath] = useState(() => {
    if (isSignInRequired && !isMemberSignedIn())
      return EnforcedSignInRoutePath.EnforcedSignInOrSignUpPage;
    return isKnownToBeOffline() ? OfflineRoutePath.Offline : homePath;
  });
  return firstPath;
};
