import { createContext } from "react";

/** Whether the guest has tried to send the form around: its fields then show errors before they are left. */
export const SubmitAttemptContext = createContext({ current: false });
