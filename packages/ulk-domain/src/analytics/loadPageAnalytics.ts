import { encodePathSegment } from "../http/buildUrl.ts";
import { getMemberHash } from "../member/account/memberRewards.ts";
import { isMemberSignedIn } from "../member/session/isMemberSignedIn.ts";

const commands = ["initialize", "identify", "updateOptions", "pageLoad", "track"] as const;
type Command = (typeof commands)[number];

/** The agent on the window. Until its script has loaded, calls are only queued. */
type PageAnalytics = Partial<Record<Command, (...values: unknown[]) => void>> & {
  _q?: unknown[][];
};

/** Loads Pendo's agent, which tracks how pages are used. The host app has to call this. */
export const loadPageAnalytics = (apiKey: string, accountId: string) => {
  const page = window as Window & { pendo?: PageAnalytics };
  const agent = (page.pendo ??= {});
  const queue = (agent._q ??= []);
  for (const command of commands)
    agent[command] ??= (...values) => {
      // The agent ignores what comes before "initialize".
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
