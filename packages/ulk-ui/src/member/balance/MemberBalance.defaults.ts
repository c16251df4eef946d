/*
 * Keeps the default config and texts of the member balance next to the schema that checks them.
 * The props type is derived from the schema, so the two change together.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { textsSchema } from "../../frame/settings/textsSchema.ts";

export const MemberBalanceValueType = {
  BalanceUnits: "BalanceUnits",
  MonetaryValue: "MonetaryValue",
} as const;
export type MemberBalanceValueType = keyof typeof MemberBalanceValueType;

/**
 * The placeholders stand in plain strings and are filled when drawn. Texts build on each other:
 * the result of availableUnitsFormat or monetaryValueFormat becomes primaryValue or secondaryValue
 * in the last two formats.
 */
export const memberBalanceDefaults = {
  config: {
    primaryValue: MemberBalanceValueType.BalanceUnits as MemberBalanceValueType,
    showSecondaryValue: true,
  },
  displayText: {
    availableUnitsFormat: "${availableUnits}",
    monetaryValueFormat: "${monetaryValue|c}",
    expiringUnitsFormat: "${expiringUnits} expire on ${expiresAt|d|D/MM/YYYY}",
    primaryValueFormat: "${primaryValue}",
    secondaryValueFormat: "${secondaryValue}",
  },
};

const { boolean, object, oneOf } = validators;

export const memberBalanceSchema = object({
  config: object({
    /** Shown large. Units that can't pay are always shown as units. */
    primaryValue: oneOf(MemberBalanceValueType),
    showSecondaryValue: boolean(),
  }),
  displayText: textsSchema(memberBalanceDefaults.displayText),
});
export type MemberBalanceProps = CheckedBy<typeof memberBalanceSchema>;
