/*
 * Fetches the calendar file or a wallet pass of a completed order by its ID, reading the client's
 * instance anew at each call.
 */
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";

const getAssets = () => ulkapiClient.instance.v1.orders.completed.assets;

/** The visit as an iCalendar file. */
export const fetchCalendarFile = (orderId: string) => getAssets().getCalendarEvent(orderId);

export const fetchAppleWalletPass = (orderId: string) => getAssets().getAppleWalletPass(orderId);

export const fetchGoogleWalletPass = (orderId: string) => getAssets().getGoogleWalletPass(orderId);
