/*
 * Makes the "ShowtimeButton" slot with `ShowtimeButtonUi` as its component, typed by its props.
 */
import { slot } from "../../../frame/slot.tsx";
import { ShowtimeButtonUi } from "./ShowtimeButtonUi.tsx";
import type { ShowtimeButtonProps } from "./ShowtimeButtonUi.tsx";

export const ShowtimeButton = slot<ShowtimeButtonProps>("ShowtimeButton", ShowtimeButtonUi);
