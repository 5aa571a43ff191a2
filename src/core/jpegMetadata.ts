const SOI = 0xffd8;
const EOI = 0xd9;
const SOS = 0xda;
/** Holds EXIF and XMP. */
const APP1 = 0xe1;
/** Holds the colour profile, or the index of further pictures behind this one. */
const APP2 = 0xe2;
const ORIENTATION = 0x0112;
/** Some cameras write the orientation in four bytes instead of two. */
const TYPE_LONG = 4;

const viewOf = (bytes: Uint8Array) => new DataView(bytes.buffer, bytes.byteOffset, bytes.length);

const isNamed = (segment: Uint8Array, name: string) =>
  String.fromCharCode(...segment.subarray(4, 4 + name.length)) === name;

function readOrientation(exif: Uint8Array) {
  const tiff = viewOf(exif.subarray(10));
  const isLittleEndian = tiff.getUint8(0) === 0x49;
  const directory = tiff.getUint32(4, isLittleEndian);
  for (let place = 0; place < tiff.getUint16(directory, isLittleEndian); place++) {
    const entry = directory + 2 + place * 12;
    if (tiff.getUint16(entry, isLittleEndian) !== ORIENTATION) continue;
    return tiff.getUint16(entry + 2, isLittleEndian) === TYPE_LONG
      ? tiff.getUint32(entry + 8, isLittleEndian)
      : tiff.getUint16(entry + 8, isLittleEndian);
  }
  return undefined;
}

/** An EXIF segment with the orientation as its only entry. */
function writeOrientation(orientation: number) {
  const head = [0xff, APP1, 0, 34, 0x45, 0x78, 0x69, 0x66, 0, 0];
  const tiff = [0x4d, 0x4d, 0, 42, 0, 0, 0, 8];
  const entry = [0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, orientation, 0, 0];
  return Uint8Array.from([...head, ...tiff, 0, 1, ...entry, 0, 0, 0, 0]);
}

/** In compressed data, 0xff is followed only by 0, a restart marker or more 0xff as filling. */
function endOfScan(bytes: Uint8Array, start: number) {
  for (let at = bytes.indexOf(0xff, start); at >= 0; at = bytes.indexOf(0xff, at + 1)) {
    const next = bytes[at + 1];
    if (next && next !== 0xff && (next & 0xf8) !== 0xd0) return at;
  }
  return bytes.length;
}

/** The segments that stay. Whatever follows the picture goes too: previews and clips have metadata of their own. */
function cleanSegments(bytes: Uint8Array) {
  const kept = [bytes.subarray(0, 2)];
  for (let at = 2; at < bytes.length;) {
    if (bytes[at] !== 0xff) throw new Error('no JPEG marker');
    while (bytes[at + 1] === 0xff) at++;
    const marker = bytes[at + 1];
    if (marker === EOI) return [...kept, bytes.subarray(at, at + 2)];
    const length = 2 + viewOf(bytes).getUint16(at + 2);
    const segment = bytes.subarray(
      at,
      marker === SOS ? endOfScan(bytes, at + length) : at + length,
    );
    if (marker === APP1) {
      const orientation = isNamed(segment, 'Exif') && readOrientation(segment);
      if (orientation) kept.push(writeOrientation(orientation));
    } else if (marker !== APP2 || !isNamed(segment, 'MPF')) kept.push(segment);
    at += segment.length;
  }
  return kept;
}

/**
 * A JPEG without its EXIF and XMP, which tell where and when it was taken. The orientation stays and nothing is
 * re-encoded. Nothing for another format, or for a file that can't be parsed.
 */
export function stripJpegMetadata(bytes: Uint8Array): Uint8Array<ArrayBuffer> | undefined {
  try {
    if (viewOf(bytes).getUint16(0) !== SOI) return undefined;
    const segments = cleanSegments(bytes);
    const clean = new Uint8Array(segments.reduce((sum, { length }) => sum + length, 0));
    let at = 0;
    for (const segment of segments) {
      clean.set(segment, at);
      at += segment.length;
    }
    return clean;
  } catch {
    return undefined;
  }
}
