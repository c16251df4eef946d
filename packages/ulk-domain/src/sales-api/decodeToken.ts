/**
 * Reads the claims of a JSON web token. The servers that receive it verify it. Throws an error with
 * the given text if it can't be read.
 */
export const decodeToken = <Claims extends object>(
  token: string,
  errorText: string,
): Partial<Claims> => {
  try {
    const [, payload = ""] = token.split(".");
    const bytes = atob(payload.replaceAll("-", "+").replaceAll("_", "/"));
    const text = new TextDecoder().decode(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0)));
    return { ...(JSON.parse(text) as Claims) };
  } catch {
    throw new Error(errorText);
  }
};
