import { encodePathSegment } from "../http/buildUrl.ts";
import { getMemberHash } from "../member/account/memberRewards.ts";
import { isMemberSignedIn } from "../member/session/isMemberSignedIn.ts";

const commands = ["initialize", "identify", "updateOptions", "pageLoad", "track"] as const;
type Command = (typeof commands)[number];

/** What a page has of the agent: until its script is there, only the calls that it will make up for. */
type PageAnalytics = Partial<Record<Command, (...values: unknown[]) => void>> & {
  _q?: unknown[][];
};

/** Loads the agent of Pendo, which counts how pages are used. No page does so by itself. */
export const loadPageAnalytics = (apiKey: string, accountId: string) => {
  const page = window as Window & { pendo?: PageAnalytics };
  const agent = (page.pendo ??= {});
  const queue = (agent._q ??= []);
  for (const command of commands)
    agent[command] ??= (...values) => {
      // Nothing else counts before the agent knows whose page it is.
      queue[command === "initialize" ? "unshift" : "push"]([command, ...values]);
    };

  const script = document.createElement("script");
  script.async = true;
  script.src = `https://cdn.pendo.io/agent/static/${encodePathSegment(apiKey)}/pendo.js`;
  const [firstScript] = document.getElementsByTagName("script");
  firstScript?.before(script);

  const visitorId = (isMemberSignedIn() && getMemberHash()) || "Unauthenticated";
  agent.initialize?.({ visitor: { id: visitorId }, account: { id: accountId } });
};
