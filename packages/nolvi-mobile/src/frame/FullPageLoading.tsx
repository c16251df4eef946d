/*
 * Draws a spinner in a status region; lazyPage hands it to lazyComponent for pages whose code
 * loads late.
 */
import { IonSpinner } from "@ionic/react";
import { cssBlock } from "ulk-ui/frame";
import "./FullPageLoading.css";

const css = cssBlock("nm-full-page-loading");

export const FullPageLoading = () => (
  <div className={css.block()} role="status">
    <IonSpinner name="crescent" />
  </div>
);
FullPageLoading.displayName = "FullPageLoading";
