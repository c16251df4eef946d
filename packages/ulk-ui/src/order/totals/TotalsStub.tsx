import type { ReactNode } from "react";
import { TicketStub } from "../../basics/ticket-stub/TicketStub.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import "./TotalsStub.css";

interface TotalsStubProps {
  /** `OrderLine`s: one that ends a bill, or seats and total at the foot of a page. */
  children: ReactNode;
  className?: string;
}

const css = cssBlock("wx-totals-stub");

/** What it comes to: the ticket in the making. */
export const TotalsStub = ({ children, className }: TotalsStubProps) => (
  <TicketStub className={css.block({}, className)}>{children}</TicketStub>
);
TotalsStub.displayName = "TotalsStub";
