import type { ReactNode } from "react";
import { render } from "vitest-browser-react";
import { WexelUlkContextComponent } from "../WexelUlkContextComponent.ts";

type Settings = Omit<Parameters<typeof WexelUlkContextComponent>[0], "children">;

/** What moves while it is tapped misses the click. */
const still = { animation: { enableAnimations: false } };

/** Renders components below the root provider, by default without starting the cinema layer or moving anything. */
export const draw = async (
  children: ReactNode,
  settings: Settings = { excludeDomainConfig: true },
) => {
  const config = { ...still, ...settings.config };
  const wrap = (content: ReactNode) => (
    <WexelUlkContextComponent {...settings} config={config}>
      {content}
    </WexelUlkContextComponent>
  );
  const page = await render(wrap(children));
  return Object.assign(page, { redraw: (content: ReactNode) => page.rerender(wrap(content)) });
};
