/**
 * Announces the failure as an alert and leaves retrying to the caller.
 */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <>
    <p role="alert">The cinema can't be reached right now.</p>
    <button onClick={onRetry}>Retry</button>
  </>
);
