export const NotificationType = {
  Error: "Error",
  Success: "Success",
  Warning: "Warning",
  Info: "Info",
} as const;
export type NotificationType = keyof typeof NotificationType;

/** Words that may be a link or run something. */
export interface DisplayTextPart {
  text: string;
  /** Drawn after the words. */
  iconName?: string;
  className?: string;
  href?: string;
  onClick?: (event: object) => void;
  openInNewTab?: boolean;
  /** The name of an action that whoever shows the text supplies. */
  internalAction?: string;
  ariaLabel?: string;
}

/** Any text that is shown, in one piece or several. */
export type DisplayTextLabel = string | DisplayTextPart | readonly (string | DisplayTextPart)[];

export interface InternalAction {
  name: string;
  action: () => void;
}

/** What whoever tells the guest something says. */
export interface NotificationDetails {
  /** A later notification with the same id replaces this one. */
  id: string;
  title?: string;
  messages: readonly DisplayTextLabel[];
  /** Instead of the icon of the type. */
  iconName?: string;
  /** Whether it goes by itself: yes unless given. */
  autoDismiss?: boolean;
  /** Shown unless given otherwise. */
  closeButton?: { show?: boolean; iconName?: string };
  actionButton?: { show: boolean; label?: DisplayTextLabel; onClick?: () => void };
}

/** A notification in the list. */
export interface NotificationEntry extends NotificationDetails {
  type: NotificationType;
  autoDismiss: boolean;
  closeButton: { show: boolean; iconName?: string };
  actionButton: NonNullable<NotificationDetails["actionButton"]>;
  /** What parts of the messages can name as their `internalAction`. */
  internalActions?: readonly InternalAction[];
  /** An ISO date-time in UTC. */
  addedAt: string;
  /** Among those of equal rank the smaller number comes first. */
  displayPriority: number;
}
