import { observer } from "mobx-react-lite";
import { Button, Message } from "ulk-ui/basics";
import { useFindMissingStep } from "./useFindMissingStep.ts";

/** In place of the ways to pay, for an order that couldn't be completed. */
export const IncompleteOrder = observer(() => {
  const { message, step } = useFindMissingStep()() ?? {};
  return (
    step && (
      <Message description={message} isError>
        <Button
          className="wx-button--full-width"
          color="Primary"
          label={step.label}
          onClick={step.open}
        />
      </Message>
    )
  );
});
IncompleteOrder.displayName = "IncompleteOrder";
