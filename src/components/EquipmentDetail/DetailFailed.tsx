import { PatternBox } from '@/components/decor/PatternBox';
import { ListFailed } from '@/components/list/ListFailed';

/** The `footerNode` of a detail carousel whose pages could not be loaded. */
export const DetailFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <PatternBox>
    <ListFailed onRetry={onRetry} />
  </PatternBox>
);
