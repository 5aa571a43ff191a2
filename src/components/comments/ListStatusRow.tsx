import { ListFailed } from '@/components/list/ListFailed';
import { Empty } from '@/components/status/Empty';
import { Loading } from '@/components/status/Loading';
import { ws } from '@/core/scale';

interface ListStatusRowProps {
  query: { isPending: boolean; isError: boolean; isFetching: boolean; refresh: () => unknown };
  emptyText: string;
}

/** The placeholder row of a list without rows: loading, failed or empty. */
export function ListStatusRow({ query, emptyText }: ListStatusRowProps) {
  if (query.isPending || (query.isError && query.isFetching)) {
    return <Empty Icon={() => <Loading size={ws(40)} />} />;
  }
  if (!query.isError) return <Empty description={emptyText} />;
  return <ListFailed onRetry={query.refresh} />;
}
