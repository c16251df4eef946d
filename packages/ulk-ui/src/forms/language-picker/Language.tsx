/*
 * Draws one language of a dropdown, as an entry in the open list or as the choice on the closed
 * button. Both forms share one markup: the closed form passes its option on and only switches the
 * mark off, so a change to the markup reaches both. The current language is read during render,
 * inside `observer`, rather than handed over as part of the option.
 */
import { observer } from "mobx-react-lite";
import { getLanguageTag } from "ulk-domain/language";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { DropdownOption } from "../dropdown/DropdownProps.ts";
import "./LanguagePicker.css";

interface LanguageOption extends DropdownOption {
  showLanguageTag: boolean;
  /** Marks the current language. */
  showSelectedState: boolean;
  selectedIconName: string;
}

const css = cssBlock("wx-language");

export const Language = observer((option: LanguageOption) => {
  const { value: languageTag, text, iconName, selectedIconName } = option;
  // Both conditions must hold: without the setting no entry is marked, and with it only the entry
  // whose value equals the current tag.
  const isSelected = option.showSelectedState && languageTag === getLanguageTag();
  return (
    <span className={css.block()}>
      <span className={css.element("label")} lang={languageTag}>
        {text}
      </span>
      {option.showLanguageTag && (
        <span className={css.element("tag")}>
          <span className={css.element("tag-text")}>{languageTag}</span>
        </span>
      )}
      {iconName && (
        <span className={css.element("icon-wrapper")}>
          <Icon name={iconName} className={css.element("icon")} />
        </span>
      )}
      {isSelected && <Icon name={selectedIconName} className={css.element("selected-icon")} />}
    </span>
  );
});
Language.displayName = "Language";

/** For the closed dropdown, without the mark. */
export const ChosenLanguage = (option: LanguageOption) => (
  <Language {...option} showSelectedState={false} />
);
ChosenLanguage.displayName = "ChosenLanguage";
