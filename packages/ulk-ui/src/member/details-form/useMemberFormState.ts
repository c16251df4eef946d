import { useCallback, useMemo, useState } from "react";
import { logger } from "ulk-domain/logger";
import { getCustomPreferences } from "ulk-domain/member/account";
import { loadLoyaltyMasterData } from "ulk-domain/member/session";
import { useFormValidator } from "../../forms/validation/useFormValidator.ts";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import { useResetCount } from "../../frame/hooks/useResetCount.ts";
import type { FieldValidationConfigs } from "../../frame/settings/fieldValidation.ts";
import {
  buildCustomPreferencesValidation,
  setCustomPreferenceSelection,
} from "./customPreferences.ts";
import type { MemberFormData } from "./memberFormData.ts";

/**
 * What was typed into a form for a member's details, and its validation, which includes the chain's own
 * questions. Only for observers. `fieldValidation` and what is `stored` of the member must stay the same objects.
 */
export const useMemberFormState = <Data extends MemberFormData>(
  initialData: Data | (() => Data),
  fieldValidation: FieldValidationConfigs,
  stored?: MemberFormData,
) => {
  const [formData, setFormData] = useState(initialData);
  const setFieldValue = useCallback(
    (key: string, value: unknown) => setFormData((data) => ({ ...data, [key]: value })),
    [],
  );
  const selectOptions = useCallback(
    (preferenceId: number, optionIds: readonly number[]) =>
      setFormData((data) => ({
        ...data,
        customPreferences: setCustomPreferenceSelection(preferenceId, optionIds, data),
      })),
    [],
  );
  const preferences = getCustomPreferences();
  useLoadingState({
    load: (_resets: number) => loadLoyaltyMasterData(),
    // The options go with a session that ends while the form is open.
    args: [useResetCount(preferences !== undefined)],
    onError: (error) => logger.error("Could not load loyalty master data.", error),
  });
  const validation = useMemo(
    () => ({
      ...fieldValidation,
      customPreferences: buildCustomPreferencesValidation(preferences, stored?.customPreferences),
    }),
    [fieldValidation, preferences, stored],
  );
  return {
    formData,
    setFormData,
    setFieldValue,
    /** Of one of the chain's own questions. */
    selectOptions,
    validation,
    ...useFormValidator(validation, stored),
  };
};

export type MemberFormState<Data extends MemberFormData = MemberFormData> = ReturnType<
  typeof useMemberFormState<Data>
>;
