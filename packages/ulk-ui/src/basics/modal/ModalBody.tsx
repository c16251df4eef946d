import { useEffect, useRef } from "react";
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";

const css = cssBlock("wx-modal");
const controls =
  "a[href], button, input, select, textarea, video, iframe, [tabindex]:not([tabindex='-1'])";

/** Focusable if nothing in it is, so that a long text can be scrolled with the keyboard. */
export const ModalBody = ({ children }: { children?: ReactNode }) => {
  const body = useRef<HTMLElement>(null);
  useEffect(() => {
    const section = body.current;
    if (section?.querySelector(controls)) section.removeAttribute("tabindex");
    else section?.setAttribute("tabindex", "0");
  });
  return (
    <section ref={body} className={css.element("body")}>
      {children}
    </section>
  );
};
