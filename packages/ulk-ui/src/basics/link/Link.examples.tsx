/*
 * Samples of `Link`: with an address, in a new tab, as a button without `href`, and disabled.
 */
import { Link, LinkTarget } from "./Link.tsx";

export const linkExamples = {
  "To an address": <Link href="/films">All films</Link>,
  "In a new tab": (
    <Link href="/terms" target={LinkTarget.Blank}>
      Terms
    </Link>
  ),
  "With an action": <Link onClick={() => {}}>Show all</Link>,
  Disabled: (
    <Link href="/films" disabled>
      All films
    </Link>
  ),
};
