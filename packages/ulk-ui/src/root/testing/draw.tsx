import type { ReactNode } from "react";
import { render } from "vitest-browser-react";
import { WexelUlkContextComponent } from "../WexelUlkContextComponent.ts";

type Settings = Omit<Parameters<typeof WexelUlkContextComponent>[0], "children">;

/** Draws what a test is about, below the root provider, without starting the cinema layer. */
export const draw = async (
  children: ReactNode,
  settings: Settings = { excludeDomainConfig: true },
) => {
  const place = (content: ReactNode) => (
    <WexelUlkContextComponent {...settings}>{content}</WexelUlkContextComponent>
  );
  const page = await render(place(children));
  return Object.assign(page, { redraw: (content: ReactNode) => page.rerender(place(content)) });
};
