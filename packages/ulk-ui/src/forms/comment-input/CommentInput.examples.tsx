/*
 * Shows the comment input with and without a comment, which changes its button and the heading of
 * its modal. Each example holds its own comment, so saving one in the modal moves it from the
 * first look to the second.
 */
import { useState } from "react";
import { CommentInput } from "./CommentInput.tsx";

const displayText = {
  addCommentButtonLabel: "Add a comment",
  addCommentPromptTitle: "Add a comment",
  changeCommentPromptTitle: "Change your comment",
  commentLabel: "Comment",
  changeCommentButtonLabel: "Change",
  commentPromptSubmitButtonLabel: "Save",
  requiredMessage: "Please write something.",
  lengthMessage: "Your comment must be shorter than 25 letters.",
};

/**
 * Without `first` the comment is undefined, which counts as none.
 */
const Wish = ({ first }: { first?: string }) => {
  const [comment, setComment] = useState(first);
  return (
    <CommentInput
      value={comment}
      onChangeValue={setComment}
      validationConfig={{ type: "Text", required: true, maxLength: 25 }}
      displayText={displayText}
      assets={{ addCommentButtonIconName: "plus", changeCommentButtonIconName: "pencil" }}
    />
  );
};

export const commentInputExamples = {
  "None yet": <Wish />,
  "For the kitchen": <Wish first="Not too full, please" />,
};
