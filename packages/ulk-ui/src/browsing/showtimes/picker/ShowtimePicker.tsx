/*
 * Draws either the list of films or, if there is an invalid state, a message in its place, with an
 * action button where the settings allow it. All props go into a context, from which the parts
 * below read their settings, texts and events instead of getting them one by one.
 */
import { observer } from "mobx-react-lite";
import { Button } from "../../../basics/button/Button.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useRefreshMember } from "../../../frame/hooks/useRefreshMember.ts";
import { ButtonColor, Size } from "../../../frame/vocabulary.ts";
import { ShowtimePickerContext } from "./ShowtimePickerContext.ts";
import type { ShowtimePickerProps } from "./ShowtimePickerContext.ts";
import { ShowtimePickerFilmList } from "./ShowtimePickerFilmList.tsx";
import { ShowtimePickerMessage } from "./ShowtimePickerMessage.tsx";

const css = cssBlock("wx-showtime-picker");

/** Films with their showtimes at each cinema. What is shown is loaded by the picker around it. */
export const ShowtimePicker = observer((props: ShowtimePickerProps) => {
  const { config, displayText, events, invalidStateMessage } = props;
  useRefreshMember();

  const { show, showOnMessage } = config.actionButton;
  // Needs a label as well as the setting, and the common defaults have no such label. With a
  // message it also needs showOnMessage, while below the films it is drawn without that.
  const actionButton = show && displayText.actionButtonLabel && (
    <Button
      className={css.element("action-button", {}, "wx-button--full-width")}
      label={displayText.actionButtonLabel}
      color={ButtonColor.Primary}
      size={Size.Large}
      onClick={events.onActionButtonClicked}
    />
  );
  return (
    <ShowtimePickerContext value={props}>
      {invalidStateMessage ? (
        <ShowtimePickerMessage {...invalidStateMessage}>
          {showOnMessage && actionButton}
        </ShowtimePickerMessage>
      ) : (
        <>
          <ShowtimePickerFilmList />
          {actionButton}
        </>
      )}
    </ShowtimePickerContext>
  );
});
ShowtimePicker.displayName = "ShowtimePicker";
