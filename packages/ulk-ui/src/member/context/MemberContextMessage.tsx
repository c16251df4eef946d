/*
 * Tells the member that their details couldn't be loaded and offers a button to try again. Texts
 * and icons come from the caller, so nothing is worded here.
 */
import { Button } from "../../basics/button/Button.tsx";
import { Message } from "../../basics/message/Message.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRetry } from "../../frame/hooks/useRetry.ts";

interface MemberContextMessageProps {
  displayText: {
    failedToLoadDataTitle: string;
    failedToLoadDataMessage: string;
    failedToLoadDataRetryButtonLabel: string;
  };
  assets: { failedToLoadDataIconName: string; failedToLoadDataRetryButtonIconName: string };
  /**
   * May return a promise, as MemberContext does with its reload; the result is left to useRetry.
   */
  onRetryButtonClick: () => unknown;
}

const css = cssBlock("wx-member-context-message");

export const MemberContextMessage = (props: MemberContextMessageProps) => {
  const { displayText, assets, onRetryButtonClick } = props;
  // The flag puts the button in its loading state while a retry runs, and the wrapped function
  // must be the click handler for that to work.
  const [isRetrying, retry] = useRetry(onRetryButtonClick);
  return (
    <Message
      isError
      className={css.block()}
      iconName={assets.failedToLoadDataIconName}
      title={displayText.failedToLoadDataTitle}
      description={displayText.failedToLoadDataMessage}
    >
      <Button
        className="wx-button--full-width"
        label={displayText.failedToLoadDataRetryButtonLabel}
        iconName={assets.failedToLoadDataRetryButtonIconName}
        loading={isRetrying}
        onClick={retry}
      />
    </Message>
  );
};
MemberContextMessage.displayName = "MemberContextMessage";
