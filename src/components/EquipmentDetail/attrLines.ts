/** An entry of a gem's or a set's attribute list that is never shown: it separates active lines from inactive ones. */
const INACTIVE_FLAG = 'FakeItem';

export interface AttrLine {
  text: string;
  isActive: boolean;
}

function readLines(attrs: string[] | null | undefined, isActive: (markers: number) => boolean) {
  const lines: AttrLine[] = [];
  let markers = 0;
  for (const text of attrs ?? []) {
    if (text === INACTIVE_FLAG) markers++;
    else lines.push({ text, isActive: isActive(markers) });
  }
  return lines;
}

/** Everything after the first marker is inactive. */
export const activeUntilMarker = (attrs?: string[] | null) =>
  readLines(attrs, (markers) => markers === 0);

/** Each marker switches between active and inactive. */
export const alternatingAtMarkers = (attrs?: string[] | null) =>
  readLines(attrs, (markers) => markers % 2 === 0);
