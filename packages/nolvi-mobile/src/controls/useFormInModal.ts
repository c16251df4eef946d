import { useRef, useState } from "react";

/** For a form whose button is in the footer of its modal. The modal closes when the form is submitted. */
export const useFormInModal = <Handle extends { attemptSubmit: () => unknown }>(
  onClose: () => void,
) => {
  const ref = useRef<Handle>(null);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const events = {
    onAfterSuccessfulSubmit: onClose,
    onFormSubmittingStateChanged: setIsSubmitting,
  };
  const button = { loading: isSubmitting, onClick: () => ref.current?.attemptSubmit() };
  return { ref, events, button };
};
