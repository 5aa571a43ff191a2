const NOT_ASCII = /[^\0-\x7f]/;

/** Decodes base64 to a binary string. Unlike `atob`, rejects spaces and missing padding. */
export function decodeBase64(base64: string): string {
  if (base64.length % 4 !== 0 || /\s/.test(base64)) throw new Error('Not a base64 text');
  return atob(base64);
}

// Percent-encoding is the only UTF-8 conversion that is native on every phone, and it rejects invalid bytes.

/** Decodes a binary string; throws on invalid UTF-8. */
export function decodeUtf8(bytes: string): string {
  return NOT_ASCII.test(bytes) ? decodeURIComponent(escape(bytes)) : bytes;
}

export function encodeUtf8Base64(text: string): string {
  return btoa(NOT_ASCII.test(text) ? unescape(encodeURIComponent(text)) : text);
}

export function decodeUtf8Base64(base64: string): string {
  return decodeUtf8(decodeBase64(base64));
}
