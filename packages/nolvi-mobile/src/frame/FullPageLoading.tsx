import { IonSpinner } from "@ionic/react";
import { cssBlock } from "ulk-ui/frame";
import "./FullPageLoading.css";

const css = cssBlock("nm-full-page-loading");

/** Floating, it lies over what is there. */
export const FullPageLoading = ({ float }: { float?: boolean }) => (
  <div className={css.block({ float })} role="status">
    <div className={css.element("container")}>
      <IonSpinner name="crescent" className={css.element("spinner")} />
    </div>
  </div>
);
FullPageLoading.displayName = "FullPageLoading";
