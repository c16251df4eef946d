import type { TicketTypeAvailability } from "../sales-api/contract/redemptions.ts";

/** What a voucher of the order still pays for, as the server said when it was added. */
export interface VoucherRedemptionDetails {
  voucherId: string;
  /** An ISO date-time in UTC. */
  addedAt: string;
  availableRedemptions: number;
}

/** The same for a ticket redemption card. */
export interface TicketRedemptionCardRedemptionDetails {
  ticketRedemptionCardId: string;
  addedAt: string;
  /** Absent when the server's answer was lost. */
  ticketTypeAvailabilities?: TicketTypeAvailability[];
}
