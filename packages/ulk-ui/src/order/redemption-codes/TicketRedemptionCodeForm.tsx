/*
 * Holds what the guest has entered, works out which kind of voucher or card the number belongs to,
 * and adds it to the order on submit. Each change of the number flows through scheme loading and
 * detection to a selected option, which decides the validation rules and what is sent. The fields
 * are children that read all this from the context and report changes back through it. An order is
 * created only at submit, if there is none yet.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { createStandardOrder, hasOrder, isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import {
  detectThirdPartyMemberSchemes,
  getThirdPartyMemberSchemes,
  loadThirdPartyMemberSchemes,
} from "ulk-domain/order/prices";
import { addThirdPartyMemberCard, addTicketVoucher } from "ulk-domain/order/redemptions";
import { getRemainingTicketCount } from "ulk-domain/order/seats-and-tickets";
import { LoadingState } from "ulk-domain/stores";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { Form } from "../../forms/form/Form.tsx";
import { validFormResult } from "../../forms/validation/createFormValidator.ts";
import { useFormValidator } from "../../forms/validation/useFormValidator.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import { FieldValidationType } from "../../frame/settings/fieldValidation.ts";
import type { FieldValidationConfigs } from "../../frame/settings/fieldValidation.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useShowtimeStandardOrderContext } from "../context/StandardOrderContextValue.ts";
import { showRedemptionCodeError, showSchemesError } from "./redemptionCodeErrors.ts";
import { getRedemptionCodeOptions, TicketRedemptionCodeType } from "./redemptionCodeTypes.ts";
import type { RedemptionCodeOption } from "./redemptionCodeTypes.ts";
import {
  redemptionCodeFormDefaults,
  redemptionCodeFormSchema,
} from "./TicketRedemptionCodeForm.defaults.ts";
import type { TicketRedemptionCodeFormProps } from "./TicketRedemptionCodeForm.defaults.ts";
import { TicketRedemptionCodeFormContext } from "./TicketRedemptionCodeFormContext.ts";
import type { RedemptionCodeFormData } from "./TicketRedemptionCodeFormContext.ts";

type Config = TicketRedemptionCodeFormProps["config"];

const css = cssBlock("wx-ticket-redemption-code-form");
/**
 * Both the starting state and the state after a successful submit. It is shared, so it must be
 * replaced by copies and not changed in place.
 */
const noCode: RedemptionCodeFormData = { code: "", typeId: "", voucherPin: "" };

/** The memberships whose cards the cinema takes, loaded once the guest begins to type. */
const useSchemes = (
  siteId: string | undefined,
  code: string,
  props: TicketRedemptionCodeFormProps,
) => {
  const { enabled } = props.config.thirdPartyMemberCards;
  // Stays undefined until cards are enabled, something is typed and the site is known. Until then
  // `load` has nothing to fetch, and clearing the number takes the schemes out of the form again.
  const wantedSiteId = enabled && code ? siteId : undefined;
  const { loadingState } = useLoadingState({
    load: async (id: string | undefined) => id && loadThirdPartyMemberSchemes(id),
    args: [wantedSiteId],
    onError: (error) => showSchemesError(props.displayText, error),
  });
  const schemes = (wantedSiteId && getThirdPartyMemberSchemes(wantedSiteId)) || undefined;
  // Once the schemes are in the store this is false whatever the loading state says. After a
  // failed load it is false too, so the form goes on with an empty list instead of waiting.
  return {
    schemes: schemes ?? [],
    isLoading: Boolean(wantedSiteId) && !schemes && loadingState === LoadingState.Loading,
  };
};

/**
 * Adapts the rules to what is on screen, since a required field that isn't shown could not be
 * filled in. The PIN is required only if the config says so, its field is enabled and a voucher is
 * selected. The type is required as soon as the number is long enough for its field to appear.
 */
const getValidation = (
  { validation, vouchers }: Config,
  isCodeLongEnough: boolean,
  selected: RedemptionCodeOption | undefined,
): FieldValidationConfigs => ({
  ...validation,
  voucherPin: {
    ...validation.voucherPin,
    required:
      selected?.category === TicketRedemptionCodeType.Voucher &&
      vouchers.showPinField &&
      validation.voucherPin.required,
  },
  typeId: { type: FieldValidationType.Other, required: isCodeLongEnough },
});

const addCode = async (
  showtimeId: string,
  siteId: string,
  { code, voucherPin }: RedemptionCodeFormData,
  option: RedemptionCodeOption,
  addTicket: boolean,
) => {
  // Vouchers and cards are added to an existing order, so this has to finish first. If adding then
  // fails, the new order isn't removed here.
  if (!hasOrder()) await createStandardOrder({ siteId });
  // An empty PIN is sent as undefined, not as an empty string.
  if (option.category === TicketRedemptionCodeType.Voucher)
    return addTicketVoucher(showtimeId, { barcode: code, pin: voucherPin || undefined }, addTicket);
  // Whatever isn't a voucher is handled as a card of another membership.
  const { thirdPartyMemberSchemeId } = option;
  return addThirdPartyMemberCard(
    showtimeId,
    { cardNumber: code, thirdPartyMemberSchemeId },
    addTicket,
  );
};

/** Takes the number of a voucher, or of a card of another membership, that pays for tickets. */
export const TicketRedemptionCodeForm = observer((props: TicketRedemptionCodeFormProps) => {
  const { config, displayText, events } = props;
  const { showtime, showtimeId } = useShowtimeStandardOrderContext();
  const i18n = useI18n();
  const [state, setState] = useState({ showtimeId, formData: noCode });
  // Setting state while rendering makes React render again at once, so a number typed for one
  // showtime doesn't carry over to the next. The condition stops this after one extra pass.
  if (state.showtimeId !== showtimeId) setState({ showtimeId, formData: noCode });
  const { formData } = state;
  // Changes work on the current data and not on the rendered copy. When the type and PIN fields
  // disappear together, each clears its own key without undoing the other.
  const setFormData = (change: (data: RedemptionCodeFormData) => RedemptionCodeFormData) =>
    setState((current) => ({ ...current, formData: change(current.formData) }));
  const [isSubmitting, setIsSubmitting] = useState(false);

  const { schemes, isLoading } = useSchemes(showtime?.siteId, formData.code, props);
  const { sortedSchemes, detectedSchemeId } = detectThirdPartyMemberSchemes(schemes, formData.code);
  const options = getRedemptionCodeOptions(sortedSchemes, displayText.voucherCodeTypeLabel, i18n);
  // While schemes load nothing is selected. A sole option is selected whatever the number;
  // otherwise the guest's choice comes before the detected scheme, which counts only while
  // `typeId` is empty.
  const selectedOption = isLoading
    ? undefined
    : options.find(
        ({ value }) => options.length === 1 || value === (formData.typeId || detectedSchemeId),
      );

  const isCodeLongEnough = formData.code.length >= config.validation.code.minLength;
  const validationConfig = getValidation(config, isCodeLongEnough, selectedOption);
  const { validator, validationResult, setValidationResult } = useFormValidator(validationConfig);
  const change = (key: keyof RedemptionCodeFormData, value: string) =>
    setFormData((data) => ({ ...data, [key]: value }));

  // An error from `addCode` leaves before the reset, so a refused number stays in the form and can
  // be corrected.
  const submit = async () => {
    if (!selectedOption) return;
    if (!showtime) throw new Error("Cannot add ticket redemption code without a showtime.");
    const { attemptToAutomaticallyAddTickets } = config;
    await addCode(
      showtimeId,
      showtime.siteId,
      formData,
      selectedOption,
      attemptToAutomaticallyAddTickets,
    );
    // Clears `typeId` as well, so the type of the next number is detected afresh.
    setFormData(() => noCode);
  };
  // Also blocks the form during order actions started elsewhere, and once no more tickets can be
  // taken for the showtime.
  const disabled =
    isSubmitting ||
    isOrderActionInProgress() ||
    !showtime ||
    getRemainingTicketCount(showtimeId) === 0;
  // The form's validator gets the selected option's value as `typeId`. A detected type or a sole
  // option leaves the stored `typeId` empty, and validating that would report a missing type.
  return (
    <TicketRedemptionCodeFormContext
      value={{
        formData,
        onChange: change,
        onFieldHidden: (key) => {
          // Resets the whole result, so errors shown at other fields go away too.
          setValidationResult(validFormResult);
          change(key, "");
        },
        options,
        selectedOption,
        isCodeLongEnough,
        config,
        validationResult,
        validationConfig,
        validator,
        disabled,
        loading: !showtime || isLoading,
      }}
    >
      <Form
        ref={props.ref}
        id={props.formId}
        className={css.block({ additionalFieldsShown: isCodeLongEnough })}
        config={config}
        assets={props.assets}
        displayText={displayText}
        disabled={disabled}
        validator={() =>
          validator.validateForm({ ...formData, typeId: selectedOption?.value ?? "" })
        }
        setFormData={setFormData}
        setIsSubmitting={setIsSubmitting}
        events={{
          ...events,
          onSubmit: submit,
          // Set after the spread, so it replaces the caller's handler and has to call it itself,
          // once the notification is shown.
          onAfterFailedSubmit: (error) => {
            showRedemptionCodeError(displayText, error, i18n);
            events.onAfterFailedSubmit?.(error);
          },
        }}
      >
        {props.children}
      </Form>
    </TicketRedemptionCodeFormContext>
  );
});
TicketRedemptionCodeForm.displayName = "TicketRedemptionCodeForm";

export const WexelTicketRedemptionCodeFormComponent = publicComponent(
  TicketRedemptionCodeForm,
  redemptionCodeFormDefaults,
  redemptionCodeFormSchema,
);
