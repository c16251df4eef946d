/*
 * Composes the member's photo, name, club membership, balance and card button inside one member
 * context. Settings and texts for loyalty are read here and handed down as config and displayText;
 * the member's own data is not passed as props. Parts of the texts may be missing, so each level
 * falls back to an empty object.
 */
import { useLoyaltyConfiguration, useLoyaltyLanguageText } from "nolvi-mobile-core/settings";
import { cssBlock } from "ulk-ui/frame";
import {
  WexelMemberBalanceComponent,
  WexelMemberClubMembershipComponent,
  WexelMemberContextComponent,
  WexelMemberNameComponent,
  WexelMemberPhotoComponent,
  WexelMemberViewCardButtonComponent,
} from "ulk-ui/member";
import "./MemberDetailsSummary.css";

const css = cssBlock("nm-member-details-summary");

/** Who the member is and what their points are worth, with their card a touch away. */
export const MemberDetailsSummary = () => {
  // Both settings are optional. Without memberBalance the balance is left out; without a barcode
  // type the card button still shows, with an empty config.
  const { memberBalance, memberCardBarcodeType } = useLoyaltyConfiguration();
  const { general, memberOverview } = useLoyaltyLanguageText();
  const texts = memberOverview?.omnichannel ?? {};
  // The second fallback is needed because the overview's texts can exist without memberDetails;
  // the labels are then undefined.
  const { memberClubMembershipLabel, memberClubMembershipFormat, viewCardButtonLabel } =
    texts.memberDetails ?? {};
  // The balance needs its texts as well as its setting. On the card button, label comes after the
  // spread, so it wins over a label in the card's texts.
  return (
    <WexelMemberContextComponent displayText={general.omnichannel?.memberContext ?? {}}>
      <div className={css.block()}>
        <WexelMemberPhotoComponent />
        <WexelMemberNameComponent as="h2" />
        <WexelMemberClubMembershipComponent
          displayText={{ label: memberClubMembershipLabel, format: memberClubMembershipFormat }}
        />
        {memberBalance && texts.memberBalance && (
          <WexelMemberBalanceComponent config={memberBalance} displayText={texts.memberBalance} />
        )}
        <WexelMemberViewCardButtonComponent
          config={memberCardBarcodeType ? { barcodeType: memberCardBarcodeType } : {}}
          displayText={{ ...texts.memberCard, label: viewCardButtonLabel }}
        />
      </div>
    </WexelMemberContextComponent>
  );
};
MemberDetailsSummary.displayName = "MemberDetailsSummary";
