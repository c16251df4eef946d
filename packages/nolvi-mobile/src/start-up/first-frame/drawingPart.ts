// The build makes a file of its own from this, too. It needs the other, so that what both share isn't a third.
import "../content/startPart.ts";
export { createRoot } from "react-dom/client";
