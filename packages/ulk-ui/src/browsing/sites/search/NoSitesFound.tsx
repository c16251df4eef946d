/*
 * Shows a message titled with the given template, in which the search term is filled in; icon and
 * class name go to `Message` unchanged.
 */
import { Message } from "../../../basics/message/Message.tsx";
import { useI18n } from "../../../frame/useUlkContext.ts";

interface NoSitesFoundProps {
  className: string;
  iconName: string;
  /** Names the term as "${searchTerm}". */
  message: string;
  searchTerm: string;
}

export const NoSitesFound = ({ className, iconName, message, searchTerm }: NoSitesFoundProps) => (
  <Message
    className={className}
    iconName={iconName}
    title={useI18n().template(message, { searchTerm })}
  />
);
NoSitesFound.displayName = "NoSitesFound";
