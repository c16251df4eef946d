/*
 * Shows the member's name in an element that the page chooses, an h3 unless it says otherwise.
 * `MemberOrSkeleton` either draws the skeleton or calls its child function with the member, whose
 * name goes on to `MemberNameUI`. How the parts of the name are joined is left to `personName`.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import type { PersonName } from "ulk-domain/sales-api/contract";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { headingLevels } from "../../frame/vocabulary.ts";
import { MemberOrSkeleton } from "../context/MemberOrSkeleton.tsx";
import "./MemberName.css";

const { object, oneOf, optional, string } = validators;

/**
 * `as` is required here because the default given to `publicComponent` fills it in.
 */
const schema = object({
  as: oneOf([...headingLevels, "div", "span"]),
  className: optional(string()),
});
type MemberNameProps = CheckedBy<typeof schema>;

const css = cssBlock("wx-member-name");

export const MemberNameUI = (props: MemberNameProps & { name: PersonName }) => {
  // JSX takes a lowercase tag for a literal HTML element, so the prop needs a capitalised name to
  // be used as one.
  const { as: As, className, name } = props;
  return <As className={css.block({}, className)}>{useI18n().personName(name)}</As>;
};
MemberNameUI.displayName = "MemberNameUI";

export const MemberNameSkeleton = () => (
  <div className={css.block({ skeleton: true }, "wx-skeleton")} aria-busy="true" />
);
MemberNameSkeleton.displayName = "MemberNameSkeleton";

export const MemberName = (props: MemberNameProps) => (
  <MemberOrSkeleton skeleton={<MemberNameSkeleton />}>
    {({ personalDetails }) => <MemberNameUI {...props} name={personalDetails.name} />}
  </MemberOrSkeleton>
);
MemberName.displayName = "MemberName";

export const WexelMemberNameComponent = publicComponent(MemberName, { as: "h3" as const }, schema);
