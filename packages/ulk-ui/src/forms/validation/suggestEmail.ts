import { run } from "@zootools/email-spell-checker";
// A named import, as the default import differs between builds and tests.
import { DEFAULT_CONFIG } from "@zootools/email-spell-checker/dist/lib/config/index.js";

const { domains, secondLevelDomains, topLevelDomains, distanceFunction } = DEFAULT_CONFIG;

/** The library lacks many countries, and would "correct" valid addresses there. */
const extraTopLevelDomains = `
  ac ad ae af ag al am ao aq as aw ax az ba bb bd bf bg bh bi bj bm bn bo bq bs bt bw by bz cd cg ci
  ck cm cr cu cv cw cx cy dj dm do dz ec ee eg eh er et fj fk fm fo gd ge gf gg gh gi gl gm gn gp gs
  gt gu gw gy hm hn hr ht id il im iq is je jm jo ke kg kh ki km kn kp kw ky kz la lb lc li lk lr ls
  lt lu lv ly ma mc md mg mh mk mm mn mo mp mq mr ms mt mu mv mw my mz na nc ne nf ng ni np nr om pa
  pe pf pg pk pm pn pr ps pt py qa re rs rw sa sb sc sd sh si sl sm sn sr ss st su sv sx sy sz tc td
  tf tg th tj tl tm tn tr tt tv tz ug uy uz va vc ve vi vn vu wf ye yt zm zw`
  .trim()
  .split(/\s+/);

const allTopLevelDomains = [...topLevelDomains, ...extraTopLevelDomains];

/** The library would "correct" these. As known domains they would be suggested for others. */
const otherServices = new Set(
  `126.com 163.com bol.com.br email.com foxmail.com gmx.com gmx.net hanmail.net libero.it list.ru
  mac.com mailbox.org plus.net pm.me ukr.net uol.com.br yandex.ru`.split(/\s+/),
);
const getDomain = (email: string) => email.slice(email.lastIndexOf("@") + 1).toLowerCase();

/** Second-level domains of countries are valid too, such as "ac.uk" and "net.nz". */
const getCountryEnding = (email: string) => {
  const [, ending, country = ""] = /\.([a-z]{2,4}\.([a-z]{2}))$/.exec(email.toLowerCase()) ?? [];
  return ending && allTopLevelDomains.includes(country) ? [ending] : [];
};

/** "kiwi" and "berlin" aren't misspelt forms of "ki" and "be". */
const isOtherKind = (ending: string, country: string) => country.length === 2 && ending.length > 3;

const getDistance = (typed: string, known: string) => {
  if (isOtherKind(typed, known)) return Infinity;
  // Prefer "com", as most addresses end with it.
  return distanceFunction(typed, known) - (known === "com" ? 1 : 0);
};

/** The corrected address, if its domain looks misspelt. */
export const suggestEmail = (email: string, knownDomains: readonly string[] = []) =>
  email && !otherServices.has(getDomain(email))
    ? run({
        email,
        domains: [...domains, "yahoo.com", ...knownDomains],
        secondLevelDomains: [...secondLevelDomains, "fastmail"],
        topLevelDomains: [...allTopLevelDomains, ...getCountryEnding(email)],
        domainThreshold: 3,
        distanceFunction: getDistance,
      })?.full
    : undefined;
