/*
 * Lets the guest switch the language of the app through a dropdown. The languages come from the
 * configuration, and the current tag is read from the domain on each render instead of being kept
 * here. A choice passes the caller's veto, then changes the tag, then is reported. While a
 * signed-in member is loading the dropdown shows that it is busy, and during an order action it is
 * disabled.
 */
import { observer } from "mobx-react-lite";
import { configurationSettings } from "ulk-domain/configuration";
import { getLanguageTag, setLanguageTag } from "ulk-domain/language";
import { isMemberSignedIn, loadMember } from "ulk-domain/member/session";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import { LoadingState } from "ulk-domain/stores";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import { Dropdown } from "../dropdown/Dropdown.tsx";
import { DropdownMode } from "../dropdown/DropdownProps.ts";
import { ChosenLanguage, Language } from "./Language.tsx";

/**
 * The component reads into each of these groups without checking that the group exists, so the
 * empty objects are needed as well.
 */
const defaults = {
  config: { dropdownStyle: DropdownMode.Inline, showLanguageTag: false, showSelectedState: false },
  displayText: {},
  assets: { selectedIconName: "check" },
  events: {},
};

const { boolean, fn, nonEmptyString, object, oneOf, optional } = validators;

/**
 * Also the source of the component's prop types, through `CheckedBy`: a setting added here becomes
 * a prop. Settings that are not optional here need a value in `defaults`, or every caller has to
 * pass one.
 */
const schema = object({
  config: object({
    dropdownStyle: oneOf(DropdownMode),
    showLanguageTag: boolean(),
    /** Marks the current language. */
    showSelectedState: boolean(),
  }),
  displayText: object({
    languageListModalHeading: optional(nonEmptyString),
    languageListModalContentHeading: optional(nonEmptyString),
    languageButtonLabel: optional(nonEmptyString),
  }),
  assets: object({ selectedIconName: nonEmptyString }),
  events: object({
    /** Return false to prevent the change. */
    onBeforeLanguageChanged: optional(fn<(languageTag: string) => boolean>()),
    onLanguageChanged: optional(fn<(languageTag: string) => void>()),
  }),
});

const css = cssBlock("wx-language-picker");

/** Loading the member may change the language to theirs. */
const useIsMemberLoading = () => {
  // A guest has no member to wait for, so the promise resolves with `undefined`.
  const load = async (isSignedIn: boolean) => (isSignedIn ? loadMember() : undefined);
  const { loadingState } = useLoadingState({ load, args: [isMemberSignedIn()] });
  return loadingState === LoadingState.Loading;
};

export const LanguagePicker = observer((props: CheckedBy<typeof schema>) => {
  const { displayText, assets, events } = props;
  // Whatever remains after taking out `dropdownStyle` is copied into every option below, so a new
  // config setting reaches the option templates too.
  const { dropdownStyle, ...looks } = props.config;
  const isMemberLoading = useIsMemberLoading();
  const { languages } = configurationSettings.data;
  // Must stay below the hook above: React needs the same hooks in each render, even if the number
  // of languages changes between two renders.
  if (languages.length < 2) return null;

  const choose = (languageTag: string) => {
    // Only an explicit `false` stops the change. A missing callback yields `undefined`, which lets
    // it go on.
    if (events.onBeforeLanguageChanged?.(languageTag) === false) return;
    // Set before the callback runs, so that a handler reading the current language already gets
    // the new one.
    setLanguageTag(languageTag);
    events.onLanguageChanged?.(languageTag);
  };
  return (
    <div className={css.block()}>
      <Dropdown
        className={css.element("dropdown")}
        label={displayText.languageButtonLabel}
        isClickableLabel
        buttonIconName="chevron-down"
        loading={isMemberLoading}
        disabled={isOrderActionInProgress()}
        options={languages.map(({ languageTag, label, iconName }) => ({
          ...looks,
          ...assets,
          value: languageTag,
          text: label,
          iconName,
        }))}
        optionTemplate={Language}
        optionPreviewTemplate={ChosenLanguage}
        value={getLanguageTag()}
        onChangeValue={choose}
        mode={dropdownStyle}
        modal={{
          className: css.element("modal"),
          heading: displayText.languageListModalHeading,
          contentHeading: displayText.languageListModalContentHeading,
        }}
      />
    </div>
  );
});
LanguagePicker.displayName = "LanguagePicker";

export const WexelLanguagePickerComponent = publicComponent(LanguagePicker, defaults, schema);
