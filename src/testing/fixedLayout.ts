const sized = (height: number) => () => ({ x: 0, y: 0, width: 375, height });

/** Replaces the list's measuring module. Jest has no layout, and without sizes a list renders no rows. */
export const fixedLayout = (rowHeight: number) => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: sized(812),
  measureFirstChildLayout: sized(0),
  measureItemLayout: sized(rowHeight),
});
