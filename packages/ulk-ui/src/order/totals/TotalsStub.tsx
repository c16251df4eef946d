import type { ReactNode } from "react";
import { TicketStub } from "../../basics/ticket-stub/TicketStub.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import "./TotalsStub.css";

interface TotalsStubProps {
  /** `OrderLine`s: one at the end of a receipt, or seats and total at the bottom of a page. */
  children: ReactNode;
  className?: string;
}

const css = cssBlock("wx-totals-stub");

/** The order's total, which looks like the stub of a ticket. */
export const TotalsStub = ({ children, className }: TotalsStubProps) => (
  <TicketStub className={css.block({}, className)}>{children}</TicketStub>
);
TotalsStub.displayName = "TotalsStub";
