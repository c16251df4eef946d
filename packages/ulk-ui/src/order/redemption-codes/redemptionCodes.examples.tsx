/*
 * Builds sample elements under a caption: a form for redeeming a code, and a member's card in two
 * states. The form stands inside a context provider with a showtime booking, while the cards are
 * drawn without that provider. The elements are created once, when the module loads.
 */
import type { TicketRedemptionCard } from "ulk-domain/sales-api/contract";
import { createExampleShowtime } from "../../browsing/showtimes/exampleShowtimes.ts";
import { StandardOrderComponentContext } from "../context/StandardOrderContextValue.ts";
import type { StandardOrderContextValue } from "../context/StandardOrderContextValue.ts";
import { createExampleContext } from "../deliveries/exampleContexts.ts";
import { MemberTicketRedemptionCardPickerCard } from "./MemberTicketRedemptionCardPickerCard.tsx";
import { WexelTicketRedemptionCodeFormComponent } from "./TicketRedemptionCodeForm.tsx";
import { WexelTicketRedemptionCodeFormFieldComponent } from "./TicketRedemptionCodeFormField.tsx";

const showtime = createExampleShowtime({ startsAt: "2026-12-22T18:30:00Z" });
/**
 * The spread comes first, so that the type and showtime set here replace those of the example
 * context. showtimeId is read from the showtime to keep the two in step.
 */
const booking: StandardOrderContextValue = {
  ...createExampleContext(),
  type: "Showtime",
  showtimeId: showtime.id,
  showtime,
};

const card: TicketRedemptionCard = {
  id: "card",
  type: "ThirdPartyMemberCard",
  maskedCardNumber: "......0518",
  memberName: { givenName: "Ida", familyName: "Kjelstrup" },
};

/**
 * Only isDeclined differs between the two cards, so any difference in their look comes from it.
 * onAdd resolves without doing anything.
 */
const drawCard = (isDeclined: boolean) => (
  <ul>
    <MemberTicketRedemptionCardPickerCard
      card={card}
      showCardNumber
      showSubscriptionName
      iconName="plus"
      isDisabled={false}
      isDeclined={isDeclined}
      isBeingAdded={false}
      onAdd={async () => {}}
    />
  </ul>
);

export const redemptionCodesExamples = {
  "For a voucher or a card": (
    <StandardOrderComponentContext value={booking}>
      <WexelTicketRedemptionCodeFormComponent config={{ showFieldLabels: true }}>
        <WexelTicketRedemptionCodeFormFieldComponent name="Code" />
        <WexelTicketRedemptionCodeFormFieldComponent name="Type" />
        <WexelTicketRedemptionCodeFormFieldComponent name="VoucherPin" />
      </WexelTicketRedemptionCodeFormComponent>
    </StandardOrderComponentContext>
  ),
  "A card of the member": drawCard(false),
  "A card that was declined": drawCard(true),
};
