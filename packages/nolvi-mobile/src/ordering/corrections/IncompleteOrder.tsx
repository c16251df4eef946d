import { observer } from "mobx-react-lite";
import { Button, Message } from "ulk-ui/basics";
import { useFindMissingStep } from "./useFindMissingStep.ts";

interface IncompleteOrderProps {
  /** The tickets that food is added to. Default: those of the order in progress. */
  parentOrderId?: string;
}

/** In place of the menu or the ways to pay, for an order that couldn't be completed. */
export const IncompleteOrder = observer(({ parentOrderId }: IncompleteOrderProps) => {
  const { message, step } = useFindMissingStep()(parentOrderId) ?? {};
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
