import { ScrollView, StyleSheet, View } from 'react-native';

import { PreviewContent } from '@/components/build/PreviewContent/PreviewContent';
import { HeaderBar } from '@/components/header/HeaderBar';
import { LoadFailed } from '@/components/status/LoadFailed';
import { Status } from '@/components/status/Status';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useSnapshotBuildInfo } from '@/data/builds/useBuildInfo';
import { useRouteParams } from '@/hooks/useRouteParams';

/** The whole card of a build that isn't published yet. */
export function BDPreviewScreen() {
  const { buildId } = useRouteParams<'bdPreviewScreen'>();
  const { data, isError, isLoading, refetch } = useSnapshotBuildInfo(buildId);
  return (
    <View style={styles.screen}>
      <HeaderBar title="配装数据详情预览" />
      {isError && <LoadFailed onRetry={() => void refetch()} />}
      {isLoading && <Status type="loading" />}
      {data && (
        <ScrollView showsVerticalScrollIndicator={false}>
          <PreviewContent buildId={buildId} buildInfo={data} style={styles.card} />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  card: { marginVertical: ws(16) },
});
