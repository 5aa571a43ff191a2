const successors = new WeakMap<object, object>();

/**
 * A paged query appends its next page to the pages it had when the fetch began, which would lose changes made
 * meanwhile. So every changed page is recorded as the successor of its previous version.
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
