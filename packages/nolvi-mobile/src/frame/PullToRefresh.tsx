import { IonRefresher, IonRefresherContent } from "@ionic/react";

interface PullToRefreshProps {
  /** Called with what to do when all is loaded again. */
  onRefresh: (complete: () => void) => void;
}

export const PullToRefresh = ({ onRefresh }: PullToRefreshProps) => (
  <IonRefresher slot="fixed" onIonRefresh={({ detail }) => onRefresh(() => detail.complete())}>
    <IonRefresherContent />
  </IonRefresher>
);
PullToRefresh.displayName = "PullToRefresh";
