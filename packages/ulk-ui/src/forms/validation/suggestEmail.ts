import { run } from "@zootools/email-spell-checker";
// By name: a default import of such a file is another thing in a build than in tests.
import { DEFAULT_CONFIG } from "@zootools/email-spell-checker/dist/lib/config/index.js";

const { domains, secondLevelDomains, topLevelDomains, distanceFunction } = DEFAULT_CONFIG;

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

const allTopLevelDomains = [...topLevelDomains, ...extraTopLevelDomains];

/** What a country has below its own domain is as good as that: "ac.uk", "net.nz". */
const getCountryEnding = (email: string) => {
  const [ending, country = ""] =
    /\b(?:ac|co|com|edu|gov|govt|net|org)\.([a-z]{2})$/.exec(email.toLowerCase()) ?? [];
  return ending && allTopLevelDomains.includes(country) ? [ending] : [];
};

/** The address that was probably meant, when its domain looks like a misspelt one. */
export const suggestEmail = (email: string, knownDomains: readonly string[] = []) =>
  email
    ? run({
        email,
        domains: [...domains, ...knownDomains],
        secondLevelDomains: [...secondLevelDomains, "fastmail"],
        topLevelDomains: [...allTopLevelDomains, ...getCountryEnding(email)],
        domainThreshold: 3,
        // Most addresses end in "com": in doubt it is that.
        distanceFunction: (one, other) => distanceFunction(one, other) - (other === "com" ? 1 : 0),
      })?.full
    : undefined;
