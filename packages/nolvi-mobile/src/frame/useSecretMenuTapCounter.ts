import { useRef } from "react";
import { useOpenSecretMenu } from "./useOpenSecretMenu.ts";

const tapsBefore = 10;

/** Counts the taps on a title: the eleventh opens the developer menu. */
export const useSecretMenuTapCounter = () => {
  const count = useRef(0);
  const open = useOpenSecretMenu();
  return () => {
    if (count.current < tapsBefore) {
      count.current += 1;
      return;
    }
    count.current = 0;
    void open();
  };
};
