/**
 * The media client's failures are raised by a numeric code alone: the constructor looks the text
 * up in a record typed over the codes, so a code added without its message won't compile.
 */
export const CdnClientErrorCode = {
  UnknownError: 21000,
  WexelProviderNotConfigured: 21001,
} as const;
export type CdnClientErrorCode = (typeof CdnClientErrorCode)[keyof typeof CdnClientErrorCode];

const messages: Record<CdnClientErrorCode, string> = {
  [CdnClientErrorCode.UnknownError]: "An unknown error occurred with the CDN Client.",
  [CdnClientErrorCode.WexelProviderNotConfigured]:
    "Configuration was not provided for the Wexel CDN provider.",
};

export class CdnClientError extends Error {
  override readonly name = "CdnClientError";
  readonly code: CdnClientErrorCode;

  constructor(code: CdnClientErrorCode) {
    super(messages[code]);
    this.code = code;
  }
}
