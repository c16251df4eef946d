/*
 * Makes the "ShowtimeButton" slot from its name alone, without a component.
 */
import { slot } from "../../frame/slot.tsx";

export const ShowtimeButton = slot("ShowtimeButton");
