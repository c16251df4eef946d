import { useLayoutEffect, useMemo, useRef, useState } from "react";

/**
 * For a form whose button is in the footer of its modal. The modal closes when the form is submitted, unless
 * the guest has closed it before: by then it may be open for something else.
 */
export const useFormInModal = <Handle extends { attemptSubmit: () => unknown }>(
  isOpen: boolean,
  onClose: () => void,
) => {
  const ref = useRef<Handle>(null);
  // Another one each time that the modal opens.
  const opening = useMemo(() => ({ isOpen }), [isOpen]);
  const latestOpening = useRef(opening);
  useLayoutEffect(() => {
    latestOpening.current = opening;
  }, [opening]);
  const [submittedIn, setSubmittedIn] = useState<object>();
  const events = useMemo(
    () => ({
      onAfterSuccessfulSubmit: () => {
        if (latestOpening.current === opening) onClose();
      },
      onFormSubmittingStateChanged: (isSubmitting: boolean) => {
        if (latestOpening.current === opening) setSubmittedIn(isSubmitting ? opening : undefined);
      },
    }),
    [opening, onClose],
  );
  const button = {
    loading: submittedIn === opening,
    onClick: () => ref.current?.attemptSubmit(),
  };
  return { ref, events, button };
};
