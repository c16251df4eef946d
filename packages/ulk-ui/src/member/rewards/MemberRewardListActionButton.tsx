/*
 * Draws the list's call to action, taking its label, icon and click handler from the surrounding
 * list's context instead of props. Without a handler from the host, a click does nothing.
 */
import { Button } from "../../basics/button/Button.tsx";
import { useMemberRewardList } from "./MemberRewardListContext.ts";

/** As large as a reward, after the last one. */
export const MemberRewardListActionButton = () => {
  const { displayText, assets, events } = useMemberRewardList();
  return (
    <Button
      className="wx-member-reward-list__action-button"
      color="Secondary"
      label={displayText.actionButtonLabel}
      iconName={assets.actionButtonListItemIconName}
      iconPosition="Right"
      onClick={() => events.onActionButtonClicked?.()}
    />
  );
};
MemberRewardListActionButton.displayName = "MemberRewardListActionButton";
