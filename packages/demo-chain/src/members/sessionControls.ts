/*
 * Steers member sessions from outside through two GET operations that read their input from the
 * query. One ends sessions and the other adjusts the chain's token settings, which openSession and
 * takeRefreshToken read on later calls.
 */
import { operations } from "../chain/operations.ts";
import { checkQuery, numberText, oneOf, optional, record, text } from "../chain/shapes.ts";
import { withoutSessionCookies } from "./cookies.ts";
import { endSessions, tokenSettingsOf } from "./session.ts";

export const sessionControls = operations({
  /** Ends a member's sessions. If a browser sends this, its cookies are removed too. */
  "GET /demo/end-session": ({ chain, query }) => {
    const { member } = checkQuery(query, record<{ member?: string }>({ member: optional(text) }));
    endSessions(chain, member);
    return withoutSessionCookies({ ended: member ?? "all" });
  },

  /** Changes only new sessions. */
  "GET /demo/member-tokens": ({ chain, query }) => {
    const { life, refreshes } = checkQuery(
      query,
      record<{ life?: number; refreshes?: "allowed" | "refused" }>({
        life: optional(numberText),
        refreshes: optional(oneOf("allowed", "refused")),
      }),
    );
    const settings = tokenSettingsOf(chain);
    // Compared with undefined so that 0 counts too: a session opened then has ended at once, as
    // memberOf wants an expiry later than now.
    if (life !== undefined) settings.life = life;
    if (refreshes) settings.refusesRefreshes = refreshes === "refused";
    return settings;
  },
});
