/*
 * Samples of `LoadingWrapper`: one with a button that switches it back and forth, so that both
 * transitions can be watched, and one that is loaded from the start.
 */
import { useState } from "react";
import { Button } from "../button/Button.tsx";
import { LoadingWrapper } from "./LoadingWrapper.tsx";

const Order = () => {
  // Starts as loading, so that the first click shows the content coming in.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      <Button
        label={isLoading ? "Finish loading" : "Load again"}
        onClick={() => setIsLoading(!isLoading)}
      />
      <LoadingWrapper isLoading={isLoading} iconName="ticket">
        Your order WKX7Q2P
      </LoadingWrapper>
    </>
  );
};

export const loadingWrapperExamples = {
  Loading: <Order />,
  Loaded: (
    <LoadingWrapper isLoading={false} iconName="ticket">
      Your order WKX7Q2P
    </LoadingWrapper>
  ),
};
