/*
 * Two sample messages under their captions: one with a picture, a title and a description with a
 * line break, one with a button as its child.
 */
import { Button } from "../button/Button.tsx";
import { Message } from "./Message.tsx";

export const messageExamples = {
  "Nothing here yet": (
    <Message
      iconName="ticket-info-message"
      title="No tickets yet"
      description={"Your tickets wait here.\nThey also open without a network."}
    />
  ),
  "Something went wrong": (
    <Message iconName="generic-error-message" title="Sorry, something went wrong.">
      <Button label="Try again" />
    </Message>
  ),
};
