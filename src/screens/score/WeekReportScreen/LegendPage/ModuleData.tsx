import { StyleSheet, View } from 'react-native';

import { styleConfig } from '@/components/theme/styleConfig';
import type { LegendModuleCount } from '@/core/records/reports';
import { ws } from '@/core/scale';
import { useRouteParams } from '@/hooks/useRouteParams';

import { LegendGemDetailCard } from './LegendGemDetailCard';

/** One fold-out card for each source of legendary gems. */
export function ModuleData({ modules }: { modules?: LegendModuleCount[] | null }) {
  const { uid, appuid } = useRouteParams<'weekReportScreen'>();
  return (
    <View style={styles.list}>
      {modules?.map(({ moduleId, name, num }) => (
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
