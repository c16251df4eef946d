/*
 * Chooses and draws the text that takes the place of an empty list. There are three cases: the
 * options failed to load, there are none, or the search matched none. In a modal the first and the
 * last are drawn as a `Message` with title and icon, while the others are plain text.
 */
import { Message } from "../../basics/message/Message.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import type { DropdownContentProps } from "./DropdownProps.ts";

interface DropdownEmptyStateProps extends Pick<
  DropdownContentProps,
  "options" | "isModal" | "modal" | "emptyDropdownMessage" | "noSearchResultsFoundMessage"
> {
  hasError: boolean;
  searchTerm?: string;
}

const css = cssBlock("wx-dropdown-empty-state");
const messageCss = cssBlock("wx-message");

/** The message when a search has no results, or when there are no options. */
export const DropdownEmptyState = (props: DropdownEmptyStateProps) => {
  const { options, isModal, modal, hasError, emptyDropdownMessage, searchTerm = "" } = props;
  const { displayText, i18n } = useUlkContext();

  // The most specific text wins: the modal's, then the dropdown's, then the general one. As `??`
  // skips only null and undefined, an empty string counts as a text and isn't replaced.
  const format =
    (isModal ? modal?.noSearchResultsFoundMessage : undefined) ??
    props.noSearchResultsFoundMessage ??
    displayText.noSearchResultsFoundMessage;
  // An error has to be ruled out, as failed loading leaves the options empty too.
  const hasNoOptions = options.length === 0 && !hasError;
  // `emptyDropdownMessage` is optional and has no fallback, so without it an empty dropdown shows
  // nothing here.
  const message = hasNoOptions ? emptyDropdownMessage : i18n.template(format, { searchTerm });
  if (!message) return null;

  return (
    <div className={css.block()}>
      {isModal && !hasNoOptions ? (
        <Message
          className={css.element("message")}
          title={modal?.errorTitle}
          description={hasError ? modal?.errorMessage : undefined}
          iconName={hasError ? modal?.errorIconName : modal?.noSearchResultsFoundIconName}
        >
          {/* Not as `description`, which would format the guest's search term as a template. */}
          {!hasError && <span className={messageCss.element("description")}>{message}</span>}
        </Message>
      ) : (
        <div className={css.element("no-results")}>{message}</div>
      )}
    </div>
  );
};
DropdownEmptyState.displayName = "DropdownEmptyState";
