import { POPULAR_DOMAINS, POPULAR_TLDS, run } from "@zootools/email-spell-checker";
import sift3Distance from "@zootools/email-spell-checker/dist/lib/fuzzy-detection/sift3-distance.js";

/** The suggester lacks many countries, and would "correct" good addresses there. */
export const extraTopLevelDomains = `
  ac ad ae af ag al am ao aq as aw ax az ba bb bd bf bg bh bi bj bm bn bo bq bs bt bw by bz cd cg ci
  ck cm cr cu cv cw cx cy dj dm do dz ec ee eg eh er et fj fk fm fo gd ge gf gg gh gi gl gm gn gp gs
  gt gu gw gy hm hn hr ht id il im iq is je jm jo ke kg kh ki km kn kp kw ky kz la lb lc li lk lr ls
  lt lu lv ly ma mc md mg mh mk mm mn mo mp mq mr ms mt mu mv mw my mz na nc ne nf ng ni np nr om pa
  pe pf pg pk pm pn pr ps pt py qa re rs rw sa sb sc sd sh si sl sm sn sr ss st su sv sx sy sz tc td
  tf tg th tj tl tm tn tr tt tv tz ug uy uz va vc ve vi vn vu wf ye yt zm zw`
  .trim()
  .split(/\s+/);

/** The address that was probably meant, when its domain looks like a misspelt one. */
export const suggestEmail = (email: string, knownDomains: readonly string[] = []) =>
  email
    ? run({
        email,
        domains: [...POPULAR_DOMAINS, ...knownDomains],
        topLevelDomains: [...POPULAR_TLDS, ...extraTopLevelDomains],
        domainThreshold: 3,
        // Most addresses end in "com": in doubt it is that.
        distanceFunction: (one, other) => sift3Distance(one, other) - (other === "com" ? 1 : 0),
      })?.full
    : undefined;
