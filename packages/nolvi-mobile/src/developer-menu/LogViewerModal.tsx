/*
 * Shows the buffered log entries in a modal, each as a list item coloured by modifiers for its
 * severity. The buffer is read while rendering and nothing subscribes to it, so an entry logged
 * while the modal is open appears only with the next render.
 */
import { readLogBuffer } from "nolvi-mobile-core/logs";
import type { MobileLogEntry } from "nolvi-mobile-core/logs";
import { LogLevel } from "ulk-domain/logger";
import { Heading } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import { MobileModal } from "../controls/MobileModal.tsx";
import "./LogViewerModal.css";

const css = cssBlock("nm-log-viewer-modal");

const Entry = ({ entry }: { entry: MobileLogEntry }) => {
  const { severity, providerName, date, count, message, errorMessage, errorStack } = entry;
  // Levels above ERROR count as errors too, while a level below it other than INFO and WARN gets
  // no modifier.
  const modifiers = {
    info: severity === LogLevel.INFO,
    warn: severity === LogLevel.WARN,
    error: severity >= LogLevel.ERROR,
  };
  return (
    <li className={css.element("entry", modifiers)}>
      <div className={css.element("header-container")}>
        <Heading level="h4">{providerName}</Heading>
        <Heading level="h4">{new Date(date).toLocaleString()}</Heading>
        {count > 1 && <Heading level="h4">x{count}</Heading>}
      </div>
      <p>{message}</p>
      {errorMessage && <p>{errorMessage}</p>}
      {errorStack && <p>{errorStack}</p>}
    </li>
  );
};

/** The session's log, the newest entry first. */
export const LogViewerModal = ({ show, onClose }: { show: boolean; onClose: () => void }) => (
  <MobileModal className={css.block()} show={show} onClose={onClose} heading="Logs">
    <ul>{show && readLogBuffer().map((entry) => <Entry key={entry.id} entry={entry} />)}</ul>
  </MobileModal>
);
// `show &&` above spares reading the buffer and rendering its entries while the modal is closed.
LogViewerModal.displayName = "LogViewerModal";
