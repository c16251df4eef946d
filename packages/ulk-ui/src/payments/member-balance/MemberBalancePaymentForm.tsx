/*
 * Decides whether paying with points makes sense for the current order, and which variant to show.
 * A guest gets the header and a sign-in button without any loading. For a member, the maximum
 * payment is loaded first, with a skeleton or a failure message in the meantime, and then the same
 * layout appears with the payment buttons. The components share the domain stores, and as
 * observers they follow changes of the order and the session.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { hasMemberBalancePayment } from "ulk-domain/order/contents";
import { getOrder, isStandardOrGiftShopOrder } from "ulk-domain/order/lifecycle";
import {
  getMaximumMemberBalancePayment,
  getUsableMemberBalance,
  loadMaximumMemberBalancePayment,
} from "ulk-domain/order/payments";
import { isPaymentRequired } from "ulk-domain/order/totals";
import { Button } from "../../basics/button/Button.tsx";
import { Icon } from "../../basics/icon/Icon.tsx";
import { getFailedMessage } from "../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import {
  memberBalancePaymentFormDefaults,
  memberBalancePaymentFormSchema,
} from "./MemberBalancePaymentForm.defaults.ts";
import type { MemberBalancePaymentFormProps } from "./MemberBalancePaymentForm.defaults.ts";
import { MemberBalancePaymentFormBody } from "./MemberBalancePaymentFormBody.tsx";
import { MemberBalancePaymentFormHeader } from "./MemberBalancePaymentFormHeader.tsx";
import { MemberBalancePaymentFormSkeleton } from "./MemberBalancePaymentFormSkeleton.tsx";
import "./MemberBalancePaymentForm.css";

const css = cssBlock("wx-member-balance-payment-form");
const messageCss = cssBlock("wx-member-balance-payment-form-message");

/**
 * Serves guests and members alike, and relies on the maximum having been loaded for a member.
 */
const LoadedForm = observer((props: MemberBalancePaymentFormProps) => {
  const { assets, displayText, events } = props;
  const isSignedIn = isMemberSignedIn();
  // Only a member can be marked unavailable. A guest's balance is unknown, so the prompt keeps its
  // normal look.
  return (
    <div className={css.block({ unavailable: isSignedIn && getUsableMemberBalance() <= 0 })}>
      <div className={css.element("icon-wrapper")}>
        <Icon name={assets.membershipIconName} />
      </div>
      <MemberBalancePaymentFormHeader {...props} />
      {isSignedIn ? (
        <MemberBalancePaymentFormBody {...props} />
      ) : (
        <Button
          className={css.element("sign-in-button")}
          color={ButtonColor.Secondary}
          size={Size.Small}
          label={displayText.signInButtonLabel}
          onClick={events.onSignInButtonClicked}
        />
      )}
    </div>
  );
});
LoadedForm.displayName = "LoadedForm";

/** Mounted when the guest signs in, and only then loads what the balance can pay. */
const SignedInForm = observer((props: MemberBalancePaymentFormProps) => {
  // Set when loading succeeds without a maximum. `data` is then true instead of empty, so the form
  // is drawn and its header can explain that the membership has no such payments.
  const [hasNoBalance, setHasNoBalance] = useState(false);
  // A rejected load passes through to `Loaded` and leaves the flag as it was, so a failure isn't
  // mistaken for a missing balance.
  const load = async () => setHasNoBalance(!(await loadMaximumMemberBalancePayment()));
  return (
    <Loaded
      load={load}
      data={hasNoBalance || getMaximumMemberBalancePayment()}
      skeleton={<MemberBalancePaymentFormSkeleton />}
      failed={getFailedMessage(props, messageCss.block({ type: "FailedToLoadData" }))}
    >
      {() => <LoadedForm {...props} />}
    </Loaded>
  );
});
SignedInForm.displayName = "SignedInForm";

/** Pays for all or part of the order with the member's points. */
export const MemberBalancePaymentForm = observer((props: MemberBalancePaymentFormProps) => {
  // Points that pay the whole order leave nothing to pay, but the form has to stay so that the
  // member can change or take back the amount. If gift cards alone cover the order, both checks
  // are false and the form disappears.
  const isUseful = hasMemberBalancePayment() || isPaymentRequired();
  if (!isStandardOrGiftShopOrder(getOrder()) || !isUseful) return null;
  // Two component types, so signing in mounts `SignedInForm` anew, and signing out discards its
  // state.
  return isMemberSignedIn() ? <SignedInForm {...props} /> : <LoadedForm {...props} />;
});
MemberBalancePaymentForm.displayName = "MemberBalancePaymentForm";

export const WexelMemberBalancePaymentFormComponent = publicComponent(
  MemberBalancePaymentForm,
  memberBalancePaymentFormDefaults,
  memberBalancePaymentFormSchema,
);
