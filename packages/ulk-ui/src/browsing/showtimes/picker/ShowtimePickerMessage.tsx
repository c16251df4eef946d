/*
 * Shows a message in place of showtimes, with one action below it. The message type picks the
 * icon, title and description from the texts and assets of the picker's context. The action is a
 * button that clears the stored filter if that filter is the reason for the message, and otherwise
 * what the caller passes as children.
 */
import type { ReactNode } from "react";
import { clearFilterSections, FilterType, ShowtimeFilterKey } from "ulk-domain/filters";
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import { Button } from "../../../basics/button/Button.tsx";
import { Message } from "../../../basics/message/Message.tsx";
import type { MessageProps } from "../../../basics/message/Message.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useI18n } from "../../../frame/useUlkContext.ts";
import { ShowtimePickerMessageType, useShowtimePicker } from "./ShowtimePickerContext.ts";

interface ShowtimePickerMessageProps {
  messageType: ShowtimePickerMessageType;
  /** Of the only film that was asked for. */
  messageFilmTitle?: TranslatableText;
  /** The action button. */
  children?: ReactNode;
}

const css = cssBlock("wx-showtime-picker-message");

/**
 * Builds the props of all five messages at each drawing and returns the one asked for. The record
 * is keyed by the message type, so a new type without an entry here doesn't compile.
 */
const useMessage = ({ messageType, messageFilmTitle }: ShowtimePickerMessageProps) => {
  const { displayText, assets, events } = useShowtimePicker();
  const i18n = useI18n();
  // These messages share their icon and title, so only the description tells a guest which case it
  // is.
  const noShowtimes = (description: string): MessageProps => ({
    iconName: assets.noShowtimesIconName,
    title: displayText.noShowtimesTitle,
    description,
  });
  // Stays undefined without a title. The message for a film then falls back to the generic text,
  // as its template would have no name to fill in.
  const selectedFilmTitle = messageFilmTitle && i18n.translatable(messageFilmTitle);

  // Only the message about cinemas has a click handler of its own.
  const messages: Record<ShowtimePickerMessageType, MessageProps> = {
    NoCinemasSelected: {
      iconName: assets.noSitesSelectedIconName,
      title: displayText.noSitesSelectedTitle,
      description: displayText.noSitesSelectedMessage,
      onClick: events.onActionButtonClicked,
    },
    NoShowtimesAllDates: noShowtimes(displayText.noShowtimesForAnyDateMessage),
    NoShowtimesForFilter: noShowtimes(displayText.noShowtimesForFilterMessage),
    NoShowtimesForFilmOnDate: noShowtimes(
      selectedFilmTitle
        ? i18n.template(displayText.noShowtimesForFilmMessage, { selectedFilmTitle })
        : displayText.noShowtimesGenericMessage,
    ),
    NoShowtimesForSitesOnDate: noShowtimes(displayText.noShowtimesGenericMessage),
  };
  return messages[messageType];
};

/**
 * Passes the values of all showtime filter keys, so one click clears the selections in every
 * section of the filter and not just in one.
 */
const ClearFilterButton = ({ filterId }: { filterId: string }) => {
  const { displayText } = useShowtimePicker();
  return (
    <Button
      className={css.element("clear-button")}
      label={displayText.noShowtimesForFilterClearButtonLabel}
      onClick={() =>
        clearFilterSections({
          id: filterId,
          type: FilterType.Showtime,
          keys: Object.values(ShowtimeFilterKey),
        })
      }
    />
  );
};

/** Says why there are no showtimes, and what to do about it. */
export const ShowtimePickerMessage = (props: ShowtimePickerMessageProps) => {
  const { messageType, children } = props;
  const filterId = useShowtimePicker().config.filter?.filterId;
  // Without a filter id there is nothing to clear, so the caller's children are drawn even for the
  // filter message. The check on the id also narrows it to a string for the button below.
  const canClearFilter = messageType === ShowtimePickerMessageType.NoShowtimesForFilter && filterId;
  return (
    <Message {...useMessage(props)} className={css.block()}>
      {canClearFilter ? <ClearFilterButton filterId={filterId} /> : children}
    </Message>
  );
};
ShowtimePickerMessage.displayName = "ShowtimePickerMessage";
