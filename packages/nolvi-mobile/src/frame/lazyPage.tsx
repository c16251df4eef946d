import type { ComponentType } from "react";
import { LostCodeBoundary, LostCodeMessage } from "ulk-ui/basics";
import { lazyComponent } from "ulk-ui/frame";
import { FullPageLoading } from "./FullPageLoading.tsx";
import { Page } from "./Page.tsx";

const lostPage = (
  <Page>
    <LostCodeMessage />
  </Page>
);

/** A page whose code is loaded when it first opens. */
export const lazyPage = (load: () => Promise<ComponentType>) => {
  // Ionic hides the previous page after a moment, even if the next one's code isn't there yet.
  const LatePage = lazyComponent(load, FullPageLoading);
  const LazyPage = () => (
    <LostCodeBoundary fallback={lostPage}>
      <LatePage />
    </LostCodeBoundary>
  );
  LazyPage.displayName = "LazyPage";
  return Object.assign(LazyPage, { prepare: LatePage.prepare });
};
