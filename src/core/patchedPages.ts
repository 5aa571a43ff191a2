const successors = new WeakMap<object, object>();

/**
 * A paged query that loads its next page puts it behind the pages that it knew when it began. What was changed in those
 * meanwhile would be lost, so every changed page is remembered as the successor of the one before.
 */
export function succeed<Page extends object>(before: Page, after: Page): Page {
  successors.set(before, after);
  return after;
}

function newest<Page extends object>(page: Page): Page {
  const successor = successors.get(page) as Page | undefined;
  return successor ? newest(successor) : page;
}

/** For a paged query's `structuralSharing`. Rows that nobody changed keep their identity without a comparison. */
export function keepPatches(_before: unknown, loaded: unknown): unknown {
  const list = loaded as { pages: (object | undefined)[] };
  const pages = list.pages.map((page) => page && newest(page));
  return pages.some((page, index) => page !== list.pages[index]) ? { ...list, pages } : list;
}
