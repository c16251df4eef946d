import type { ComponentType, ReactNode } from "react";
import { LostCodeBoundary } from "ulk-ui/basics";
import { lazyComponent } from "ulk-ui/frame";
import { FullPageLoading } from "./FullPageLoading.tsx";
import { Page } from "./Page.tsx";
import { PageSection } from "./PageSection.tsx";

const LostPage = ({ children }: { children: ReactNode }) => (
  <Page>
    <PageSection>{children}</PageSection>
  </Page>
);
LostPage.displayName = "LostPage";

/** A page whose code is loaded when it first opens. */
export const lazyPage = (load: () => Promise<ComponentType>) => {
  // Ionic hides the previous page after a moment, even if the next one's code isn't there yet.
  const LatePage = lazyComponent(load, FullPageLoading);
  const LazyPage = () => (
    <LostCodeBoundary frame={LostPage}>
      <LatePage />
    </LostCodeBoundary>
  );
  LazyPage.displayName = "LazyPage";
  return Object.assign(LazyPage, { prepare: LatePage.prepare });
};
