import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListFailed } from '@/components/list/ListFailed';
import { Loading } from '@/components/status/Loading';
import { ws } from '@/core/scale';

interface ReportQuery {
  data: unknown;
  isError: boolean;
  isFetching: boolean;
  refetch: () => unknown;
}

/** False while a query's first reply is in flight, and after it failed: zeros would be false figures then. */
export const isSettled = ({ data, isError, isFetching }: ReportQuery) =>
  data !== undefined || !(isError || isFetching);

/** Shown in place of the sections whose queries aren't settled: one retry for all that failed, or a spinner. */
export function ReportBody({ queries, children }: { queries: ReportQuery[]; children: ReactNode }) {
  const missing = queries.filter((query) => !isSettled(query));
  const failed = missing.filter(({ isFetching }) => !isFetching);
  return (
    <>
      {failed.length > 0 && <ListFailed onRetry={() => failed.map((query) => query.refetch())} />}
      {children}
      {missing.length > failed.length && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ loading: { alignItems: 'center', marginVertical: ws(60) } });
