/** Throws for a text that is not Base64. */
export const bytesOfBase64 = (base64: string) =>
  Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0));
