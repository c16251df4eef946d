import type { Seat } from "ulk-domain/sales-api/contract";
import { createContext } from "react";

/** Apart from the hall, so that a tap draws only the chosen seats again. */
export const SelectedSeatsContext = createContext<readonly Seat[]>([]);
