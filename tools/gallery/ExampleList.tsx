import { ErrorBoundary } from "../../packages/ulk-ui/src/frame/ErrorBoundary.tsx";
import type { Examples } from "./exampleFiles.ts";
import "./examples.css";

interface ExampleListProps {
  examples: Examples;
  /** Called for each example that fails to draw; a line stands in its place. */
  onFailure?: (name: string, error: unknown) => void;
}

export const ExampleList = ({ examples, onFailure }: ExampleListProps) =>
  Object.entries(examples).map(([name, example]) => (
    <figure key={name} className="example">
      <figcaption className="example__name">{name}</figcaption>
      <ErrorBoundary
        fallback="Failed, see the console"
        onError={(error) => onFailure?.(name, error)}
      >
        {example}
      </ErrorBoundary>
    </figure>
  ));
