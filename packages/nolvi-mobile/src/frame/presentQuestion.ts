import type { AlertOptions } from "@ionic/core";
import { presentAlert } from "./presentAlert.ts";

interface Question extends Pick<AlertOptions, "header" | "message"> {
  acceptLabel: string;
  cancelLabel: string;
}

/** Resolves with whether the guest goes on. The answer that does so is the last one, as in all questions. */
export const presentQuestion = async ({ acceptLabel, cancelLabel, ...texts }: Question) => {
  const buttons = [
    { text: cancelLabel, role: "cancel" },
    { text: acceptLabel, role: "accept" },
  ];
  return (await presentAlert({ ...texts, buttons })) === "accept";
};
