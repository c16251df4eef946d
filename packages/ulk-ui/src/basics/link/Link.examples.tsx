import { Link, LinkTarget } from "./Link.tsx";

export const linkExamples = {
  "To an address": <Link href="/films">All films</Link>,
  "To a new tab": (
    <Link href="/terms" target={LinkTarget.Blank}>
      Terms
    </Link>
  ),
  "Does something": <Link onClick={() => {}}>Show all</Link>,
  "Not now": (
    <Link href="/films" disabled>
      All films
    </Link>
  ),
};
