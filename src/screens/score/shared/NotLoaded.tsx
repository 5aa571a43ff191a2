import { StyleSheet } from 'react-native';

import { ListFailed } from '@/components/list/ListFailed';
import { Status } from '@/components/status/Status';
import { ws } from '@/core/scale';

export const Busy = () => <Status type="loading" description="数据加载中" style={styles.busy} />;

interface NotLoadedProps {
  query: { isFetching: boolean; refetch: () => unknown };
  failedText?: string;
}

/** In place of records that have not come: the busy ring, or the failure with a retry. */
export const NotLoaded = ({ query, failedText }: NotLoadedProps) =>
  query.isFetching ? (
    <Busy />
  ) : (
    <ListFailed description={failedText} onRetry={() => query.refetch()} />
  );

const styles = StyleSheet.create({
  busy: { flex: undefined, paddingTop: ws(40), paddingBottom: ws(40) },
});
