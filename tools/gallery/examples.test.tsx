import axe from "axe-core";
import { startDemoChain } from "demo-chain/server";
import { MotionGlobalConfig } from "motion/react";
import { cdnClient } from "ulk-domain/media";
import { getNotifications } from "ulk-domain/notifications";
import { IconSpriteSheet } from "ulk-ui/basics/icon-sprite";
import { expect, test, vi } from "vitest";
import { draw } from "../../packages/ulk-ui/src/root/testing/draw.tsx";
import { exampleFiles } from "./exampleFiles.ts";
import type { Examples } from "./exampleFiles.ts";
import { ExampleList } from "./ExampleList.tsx";
import { applyTheme } from "./themes.ts";

const still = {
  excludeDomainConfig: true,
  config: { animation: { enableAnimations: false } },
} as const;

const nameExampleOf = (element: Element | null) =>
  element?.closest("figure")?.querySelector("figcaption")?.textContent ?? "outside of the examples";

/** Each thing that keeps somebody from using the page, with the example it belongs to. */
const findBarriers = async () => {
  // An example is no page, with a main part and headings from the first level on.
  const rules = { region: { enabled: false } };
  const { violations } = await axe.run(document.body, { rules, resultTypes: ["violations"] });
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ target, failureSummary }) => {
      const example = nameExampleOf(document.querySelector(String(target[0])));
      return `${example}: ${id} at ${target.join(" ")}. ${failureSummary}`;
    }),
  );
};

const drawExamples = async (examples: Examples) => {
  const failures: string[] = [];
  await draw(
    <>
      <IconSpriteSheet />
      <ExampleList
        examples={examples}
        onFailure={(name, error) => failures.push(`${name}: ${String(error)}`)}
      />
    </>,
    still,
  );
  await vi.dynamicImportSettled();
  return failures;
};

const { url } = await startDemoChain();
cdnClient.update({ wexel: { url } });

const modes = ["Light", "Dark"] as const;

// What is still fading in has no contrast yet.
MotionGlobalConfig.skipAnimations = true;

// A loop, as the names that test.each makes are cut off before the file's.
for (const { path, load } of exampleFiles)
  for (const mode of modes)
    test(`${path} can be used by everybody, ${mode}`, async () => {
      applyTheme("orla", mode);
      const failures = await drawExamples(await load());
      expect([...failures, ...(await findBarriers())]).toEqual([]);
      expect(getNotifications()).toEqual([]);
    });
