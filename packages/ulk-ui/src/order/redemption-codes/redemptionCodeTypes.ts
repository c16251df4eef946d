import type { ThirdPartyMemberScheme } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

/** What a guest can add tickets with. */
export const TicketRedemptionCodeType = {
  Voucher: "Voucher",
  ThirdPartyMemberCard: "ThirdPartyMemberCard",
} as const;

/** An option of the list from which the guest chooses what the number is of. */
export type RedemptionCodeOption = { value: string; text: string } & (
  | { category: typeof TicketRedemptionCodeType.Voucher }
  | {
      category: typeof TicketRedemptionCodeType.ThirdPartyMemberCard;
      thirdPartyMemberSchemeId: string;
    }
);

/** The cards of other memberships, in the given order, and vouchers. */
export const getRedemptionCodeOptions = (
  schemes: readonly ThirdPartyMemberScheme[],
  voucherLabel: string,
  i18n: I18nFormatter,
): RedemptionCodeOption[] => [
  ...schemes.map(({ id, name }) => ({
    category: TicketRedemptionCodeType.ThirdPartyMemberCard,
    thirdPartyMemberSchemeId: id,
    value: id,
    text: i18n.translatable(name),
  })),
  { category: TicketRedemptionCodeType.Voucher, value: "voucher", text: voucherLabel },
];
