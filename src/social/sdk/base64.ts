const NOT_ASCII = /[^\0-\x7f]/;

/** Base64 to text with one character a byte. Unlike `atob`, takes no spaces and no missing padding. */
export function decodeBase64Bytes(base64: string): string {
  if (base64.length % 4 !== 0 || /\s/.test(base64)) throw new Error('Not a base64 text');
  return atob(base64);
}

// The detour over percent codes is native on every platform, and strict about broken UTF-8; a text
// decoder is missing or slow on some phones.

export function decodeUtf8(bytes: string): string {
  return NOT_ASCII.test(bytes) ? decodeURIComponent(escape(bytes)) : bytes;
}

export function encodeUtf8Base64(text: string): string {
  return btoa(NOT_ASCII.test(text) ? unescape(encodeURIComponent(text)) : text);
}

export function decodeUtf8Base64(base64: string): string {
  return decodeUtf8(decodeBase64Bytes(base64));
}
