/*
 * Merges the French tables of the separate topics into one lookup keyed by the exact English text,
 * placeholders included, and runs each translation through keepMarks once, as the module loads.
 */
import { keepMarks } from "../../../chain/texts.ts";
import { browsing } from "./browsing.ts";
import { completedOrder } from "./completedOrder.ts";
import { food } from "./food.ts";
import { memberAccount } from "./memberAccount.ts";
import { memberFields } from "./memberFields.ts";
import { order } from "./order.ts";
import { payment } from "./payment.ts";
import { screenReaders } from "./screenReaders.ts";
import { seatsAndTickets } from "./seatsAndTickets.ts";

/**
 * If two tables share an English key, the later spread wins without an error, so their order
 * decides which French text stays.
 */
const phrases = {
  ...browsing,
  ...seatsAndTickets,
  ...food,
  ...order,
  ...payment,
  ...completedOrder,
  ...memberFields,
  ...memberAccount,
  ...screenReaders,
};

/** French by the English text, for all that guests read in the app. */
export const frenchPhrases = Object.fromEntries(
  Object.entries<string>(phrases).map(([english, french]) => [english, keepMarks(french)]),
);
