import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { Link } from "../link/Link.tsx";
import type { LinkProps } from "../link/Link.tsx";
import "./ticketShape.css";
import "./TicketStub.css";

interface TicketStubProps extends Pick<LinkProps, "href" | "onClick" | "ariaLabel"> {
  children: ReactNode;
  /** Below the tear line, such as what it costs. */
  foot?: ReactNode;
  className?: string;
}

const css = cssBlock("wx-ticket-stub");

/** Whatever the guest can hold lies on this: an order, a choice of seats, a card. */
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
