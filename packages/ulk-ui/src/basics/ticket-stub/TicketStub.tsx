import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { Link } from "../link/Link.tsx";
import type { LinkProps } from "../link/Link.tsx";
import "./ticketShape.css";
import "./TicketStub.css";

interface TicketStubProps extends Pick<LinkProps, "href" | "onClick" | "ariaLabel"> {
  children: ReactNode;
  /** Below the tear line, such as the price. */
  foot?: ReactNode;
  className?: string;
}

const css = cssBlock("wx-ticket-stub");

/** A box in the shape of a ticket, for orders, selected seats and cards. */
export const TicketStub = ({ children, foot, className, ...link }: TicketStubProps) => {
  const stub = css.block({ withFoot: Boolean(foot) }, className);
  const content = foot ? (
    <>
      <div className={css.element("body")}>{children}</div>
      <div className={css.element("foot")}>{foot}</div>
    </>
  ) : (
    children
  );
  if (!link.href && !link.onClick) return <div className={stub}>{content}</div>;
  return (
    <Link {...link} className={stub}>
      {content}
    </Link>
  );
};
TicketStub.displayName = "TicketStub";
