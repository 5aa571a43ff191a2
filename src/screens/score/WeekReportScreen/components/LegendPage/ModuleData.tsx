import { StyleSheet, View } from 'react-native';

import { ListFailed } from '@/components/list/ListFailed';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useLegendModules } from '@/data/records/reports';
import { useRouteParams } from '@/hooks/useRouteParams';

import { LegendGemDetailCard } from './LegendGemDetailCard';

/** One fold-out card for each source of legendary gems. */
export function ModuleData() {
  const { uid, appuid } = useRouteParams<'weekReportScreen'>();
  const { data, isLoadingError, refetch } = useLegendModules({ uid, appuid });
  if (isLoadingError) return <ListFailed description="掉落来源加载失败" onRetry={refetch} />;
  return (
    <View style={styles.list}>
      {data?.items?.map(({ moduleId, name, num }) => (
        <LegendGemDetailCard
          key={moduleId}
          title={`${name ?? ''}: ${num ?? 0}个（今日）`}
          moduleId={moduleId}
          uid={uid}
          appuid={appuid}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: ws(6), marginTop: ws(14), marginHorizontal: styleConfig.$appPaddingX },
});
