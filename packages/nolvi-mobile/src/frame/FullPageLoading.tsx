import { IonSpinner } from "@ionic/react";
import { cssBlock } from "ulk-ui/frame";
import "./FullPageLoading.css";

const css = cssBlock("nm-full-page-loading");

export const FullPageLoading = ({ message }: { message?: string }) => (
  <div className={css.block()} role="status">
    <div className={css.element("container")}>
      <IonSpinner name="crescent" className={css.element("spinner")} />
      {message && <p className={css.element("message")}>{message}</p>}
    </div>
  </div>
);
FullPageLoading.displayName = "FullPageLoading";
