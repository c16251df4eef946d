/*
 * Gives the signed-in member to the components below it and keeps that member loaded. The member
 * and the session state come from domain stores, which the observer follows, while useLoadingState
 * runs the request and reports how it went. A failure replaces the children only if there is no
 * member to show; otherwise they stay, with a notice after them.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { getMember } from "ulk-domain/member/account";
import { isMemberSignedIn, loadMember } from "ulk-domain/member/session";
import { LoadingState } from "ulk-domain/stores";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { RefreshNotice } from "../../basics/loaded/RefreshNotice.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useLoadingState } from "../../frame/hooks/useLoadingState.ts";
import { childrenSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { MemberContextMessage } from "./MemberContextMessage.tsx";
import { MemberComponentContext } from "./MemberContextValue.ts";

/**
 * The retry label and both icons are used by the full message only; the title and description also
 * serve the refresh notice.
 */
const defaults = {
  config: { showErrorMessage: true },
  displayText: {
    failedToLoadDataTitle: "Sorry, something went wrong.",
    failedToLoadDataMessage: "Refresh your browser to try loading your details again.",
    failedToLoadDataRetryButtonLabel: "Try again",
  },
  assets: {
    failedToLoadDataIconName: "generic-error-message",
    failedToLoadDataRetryButtonIconName: "arrow-clockwise",
  },
};

const { boolean, object } = validators;

const schema = object({
  config: object({ showErrorMessage: boolean() }),
  displayText: textsSchema(defaults.displayText),
  assets: textsSchema(defaults.assets),
  children: childrenSchema,
});

const css = cssBlock("wx-member-context");

/** Also a known member, whose points may be old: that needs no request while they are fresh. */
const loadMemberIf = async (isSignedIn: boolean, _hasMember: boolean) =>
  isSignedIn ? loadMember() : undefined;

/** Loads the signed-in member for the children, which are hidden from guests. */
export const MemberContext = observer((props: CheckedBy<typeof schema>) => {
  const { config, displayText, assets, children } = props;
  const member = getMember();
  const isSignedIn = isMemberSignedIn();
  const hasMember = member !== undefined;
  // Has to run before the early returns below, since hooks need the same order in each render. For
  // guests the loader therefore gets false and resolves to undefined without a request.
  const { loadingState, hasRefreshFailed, reload } = useLoadingState({
    load: loadMemberIf,
    args: [isSignedIn, hasMember],
    hasData: hasMember,
  });
  // Keeps the same object until the member changes, so a change in the loading state alone doesn't
  // render the context's consumers again.
  const value = useMemo(() => ({ member }), [member]);

  if (!isSignedIn) return null;
  // With the error message turned off, a failed first load leaves nothing on the page, not even
  // the children.
  if (!hasMember && loadingState === LoadingState.Failure)
    return config.showErrorMessage ? (
      <MemberContextMessage
        displayText={displayText}
        assets={assets}
        onRetryButtonClick={() => loadMember(true)}
      />
    ) : null;
  // The children are rendered before the member arrives, with an undefined member in the context,
  // so that they can show their own skeletons.
  return (
    <MemberComponentContext value={value}>
      <div className={css.block({ loading: !hasMember })}>{children}</div>
      {hasRefreshFailed && config.showErrorMessage && (
        <RefreshNotice
          title={displayText.failedToLoadDataTitle}
          description={displayText.failedToLoadDataMessage}
          reload={reload}
        />
      )}
    </MemberComponentContext>
  );
});
MemberContext.displayName = "MemberContext";

export const WexelMemberContextComponent = publicComponent(MemberContext, defaults, schema);
