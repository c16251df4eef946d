export const NotificationType = {
  Error: "Error",
  Success: "Success",
  Warning: "Warning",
  Info: "Info",
} as const;
export type NotificationType = keyof typeof NotificationType;

/** A text that may be a link or a button. */
export interface DisplayTextPart {
  text: string;
  /** Shown after the text. */
  iconName?: string;
  className?: string;
  href?: string;
  onClick?: (event: object) => void;
  openInNewTab?: boolean;
  /** The name of an action that the component showing the text supplies. */
  internalAction?: string;
  ariaLabel?: string;
}

/** Any text that is shown, in one piece or several. */
export type DisplayTextLabel = string | DisplayTextPart | readonly (string | DisplayTextPart)[];

export interface InternalAction {
  name: string;
  action: () => void;
}

/** What the caller sets for a notification. */
export interface NotificationDetails {
  /** A later notification with the same id replaces this one. */
  id: string;
  title?: string;
  messages: readonly DisplayTextLabel[];
  /** Instead of the icon of the type. */
  iconName?: string;
  /** Whether it disappears by itself; true by default. */
  autoDismiss?: boolean;
  /** Shown by default. */
  closeButton?: { show?: boolean; iconName?: string };
  actionButton?: { show: boolean; label?: DisplayTextLabel; onClick?: () => void };
}

/** A notification in the list. */
export interface NotificationEntry extends NotificationDetails {
  type: NotificationType;
  autoDismiss: boolean;
  closeButton: { show: boolean; iconName?: string };
  actionButton: NonNullable<NotificationDetails["actionButton"]>;
  /** The actions that parts of the messages can use as their `internalAction`. */
  internalActions?: readonly InternalAction[];
  /** An ISO date-time in UTC. */
  addedAt: string;
  /** Among types of equal rank, the lower number comes first. */
  displayPriority: number;
}
