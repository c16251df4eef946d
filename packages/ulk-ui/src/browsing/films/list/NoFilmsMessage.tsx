/*
 * Chooses one of four messages for an empty list by asking what could have emptied it. Without a
 * clearable filter option the cause is either the chosen sites or nothing that this message could
 * undo, so it has no button. With such options the text names the option if it is the only one and
 * speaks of several filters otherwise, and the button clears them all.
 */
import { observer } from "mobx-react-lite";
import { getSelectedSiteIds } from "ulk-domain/browsing";
import { Button } from "../../../basics/button/Button.tsx";
import { Message } from "../../../basics/message/Message.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import { getFilterOptionLabel } from "../../filters/getFilterOptionLabel.ts";
import { clearOptions, getClearableOptions } from "./clearableOptions.ts";
import type { FilmListProps } from "./FilmList.defaults.ts";

const css = cssBlock("wx-film-list-message");

/** Says why a list is empty, and clears its filter if that is the reason. */
export const NoFilmsMessage = observer(({ config, displayText, assets }: FilmListProps) => {
  const ulk = useUlkContext();
  const { filterId, filterBySelectedSites } = config.filter ?? {};
  const options = filterId ? getClearableOptions(filterId) : [];
  // Undefined if there is nothing to clear. Otherwise its key and value are used for the label,
  // which is built only when this is the sole option.
  const [option] = options;

  if (!filterId || !option) {
    const isForSelectedSites = filterBySelectedSites && getSelectedSiteIds().length > 0;
    const texts = isForSelectedSites
      ? {
          title: displayText.noFilmsForSelectedSitesTitle,
          description: displayText.noFilmsForSelectedSitesDescription,
        }
      : { title: displayText.noFilmsTitle };
    return <Message {...texts} className={css.block()} iconName={assets.noFilmsIconName} />;
  }

  // False for two or more options, which leads to the general message below. A single option whose
  // label turns out empty ends there too.
  const label = options.length === 1 && getFilterOptionLabel(option.key, option.value, ulk);
  const fill = (text: string) => ulk.i18n.template(text, { label });
  const message = label
    ? {
        iconName: assets.noFilmsForFilterOptionIconName,
        title: fill(displayText.noFilmsForFilterOptionTitle),
        description: fill(displayText.noFilmsForFilterOptionMessage),
      }
    : {
        iconName: assets.noFilmsForMultipleFiltersIconName,
        description: displayText.noFilmsForMultipleFiltersMessage,
      };
  return (
    <Message {...message} className={css.block()}>
      <Button
        className={css.element("clear-button", {}, "wx-button--full-width")}
        label={displayText.noFilmsForFilterClearButtonLabel}
        onClick={() => clearOptions(filterId)}
      />
    </Message>
  );
});
NoFilmsMessage.displayName = "NoFilmsMessage";
