export interface IconRecord {
  /** By which components ask for the icon. */
  name: string;
  /** Its svg markup. */
  content: string;
}
