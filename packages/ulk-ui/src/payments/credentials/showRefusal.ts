import { OrderError } from "ulk-domain/errors";
import { NotificationType, showErrorNotification } from "ulk-domain/notifications";
import { isOrderNotReadyError } from "ulk-domain/order/payments";
import { notificationId } from "../../basics/notification/notificationId.ts";

type Refusal<TextKey> = readonly [name: string, text: TextKey];

/** The name and the text of the notification for each `OrderErrorCode`. */
export interface Refusals<TextKey extends string> {
  byCode: Partial<Record<number, Refusal<TextKey>>>;
  other: Refusal<TextKey>;
}

/** Says why a card or voucher wasn't added. `source` begins the notification's id. */
export const showRefusal = <TextKey extends string>(
  source: string,
  { byCode, other }: Refusals<TextKey>,
  texts: Record<TextKey, string>,
  error: unknown,
) => {
  // The page says what the guest has to look at again.
  if (isOrderNotReadyError(error)) return;
  const refusal = error instanceof OrderError ? byCode[error.errorCode] : undefined;
  const [name, text] = refusal ?? other;
  const id = notificationId(source, NotificationType.Error, name);
  showErrorNotification({ id, messages: [texts[text]] }, error);
};
