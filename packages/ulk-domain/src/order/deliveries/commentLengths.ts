interface TextLimits {
  maxLength?: number;
}

/** What the till prints, in characters. */
const itemCommentLimit = 200;
const deliveryCommentLimit = 100;

const limitLength = ({ maxLength }: TextLimits, limit: number) =>
  Math.min(maxLength || limit, limit);

export const getItemCommentMaxLength = (settings: TextLimits) =>
  limitLength(settings, itemCommentLimit);

/** The prefix counts too: the kitchen reads it before the guest's comment. */
export const getDeliveryCommentMaxLength = (settings: TextLimits, prefix = "") =>
  Math.min(
    limitLength(settings, deliveryCommentLimit),
    Math.max(0, deliveryCommentLimit - prefix.length),
  );

/** Tells the kitchen where the guest sits, before the comment for it. */
export const formatLocationCommentPrefix = (locationName: string) => `${locationName}: `;
