import type { ReactNode } from "react";
import { render } from "vitest-browser-react";
import { WexelUlkContextComponent } from "../WexelUlkContextComponent.ts";

type Settings = Omit<Parameters<typeof WexelUlkContextComponent>[0], "children">;

/** Renders components below the root provider, by default without starting the cinema layer. */
export const draw = async (
  children: ReactNode,
  settings: Settings = { excludeDomainConfig: true },
) => {
  const wrap = (content: ReactNode) => (
    <WexelUlkContextComponent {...settings}>{content}</WexelUlkContextComponent>
  );
  const page = await render(wrap(children));
  return Object.assign(page, { redraw: (content: ReactNode) => page.rerender(wrap(content)) });
};
