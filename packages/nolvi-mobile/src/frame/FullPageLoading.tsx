import { IonSpinner } from "@ionic/react";
import { cssBlock } from "ulk-ui/frame";
import "./FullPageLoading.css";

const css = cssBlock("nm-full-page-loading");

export const FullPageLoading = () => (
  <div className={css.block()} role="status">
    <div className={css.element("container")}>
      <IonSpinner name="crescent" className={css.element("spinner")} />
    </div>
  </div>
);
FullPageLoading.displayName = "FullPageLoading";
