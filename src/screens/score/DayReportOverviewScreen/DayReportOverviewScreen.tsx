import { ScrollView, StyleSheet, View } from 'react-native';

import { reportImages } from '@/assets/reportImages';
import { DButton } from '@/components/DButton/DButton';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ArrowRightIcon } from '@/components/icons/arrows';
import { RefreshControl } from '@/components/list/RefreshControl';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { getReportPictureUrl } from '@/core/settings';
import { showToast } from '@/core/toast';
import { useDailyReport, type GemType } from '@/data/records/reports';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useRouteParams } from '@/hooks/useRouteParams';

import { GemNumItem } from '../shared/GemNumItem';
import { formatDay } from '../shared/LineChart/series';
import { isSettled, ReportBody } from '../shared/ReportBody';
import { Gains } from './Gains';
import { PlayTable } from './PlayTable';

const BUTTON_TEXT = '#f3e9bb';
const today = (count?: number) => `今日: ${count ?? 0}个`;

/** What one role gained, found and played today. */
export function DayReportOverviewScreen() {
  const navigation = useRootNavigation();
  const { uid, appuid, type } = useRouteParams<'dayReportOverviewScreen'>();
  const { gains, play, drops } = useDailyReport({ uid, appuid });
  const queries = [gains, play, drops];
  const { run, isBusy } = useOneAtATime();
  const day = gains.data?.dateTimestamp;

  const refresh = () =>
    run(async () => {
      const replies = await Promise.all(queries.map((query) => query.refetch()));
      if (replies.some(({ isRefetchError }) => isRefetchError)) showToast('刷新失败，请重试');
    });
  const openDrops = (gemType: GemType) => {
    navigation.navigate('weekReportScreen', { uid, appuid, type, gemType });
    void userActionReport({ op_type: 'scoreDiaoluo', params: { target: gemType } });
  };

  return (
    <View style={styles.page}>
      <HeaderBar title="每日数据" />
      {!!day && (
        <Text.LabelDark style={styles.date}>{formatDay(day, 'YYYY/MM/DD')} 数据</Text.LabelDark>
      )}
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, !day && styles.undated]}
        refreshControl={<RefreshControl refreshing={isBusy} onRefresh={() => void refresh()} />}
      >
        <ReportBody queries={queries}>
          {isSettled(gains) && <Gains {...gains.data} />}
          {isSettled(drops) && (
            <>
              <View style={styles.tiles}>
                <GemNumItem
                  title="橙装掉落"
                  bgSource={reportImages['achievement/report/orange'].source}
                  badge={today(drops.data?.orangeNum)}
                />
                <GemNumItem
                  title="绿装掉落"
                  bgSource={reportImages['achievement/report/green'].source}
                  badge={today(drops.data?.greenNum)}
                />
              </View>
              <View style={styles.tiles}>
                <GemNumItem
                  title="普通宝石"
                  bgSource={{ uri: getReportPictureUrl('tile-gems') }}
                  badge={today(drops.data?.num)}
                  onPress={() => openDrops('gem')}
                />
                <GemNumItem
                  title="传奇宝石"
                  bgSource={{ uri: getReportPictureUrl('tile-legend') }}
                  badge={today(drops.data?.legendGemNum)}
                  onPress={() => openDrops('legend')}
                />
              </View>
            </>
          )}
          {isSettled(play) && <PlayTable items={play.data?.items} />}
        </ReportBody>
        <View style={styles.button}>
          <DButton
            bgSize="l"
            _text={{ style: { color: BUTTON_TEXT } }}
            onPress={() => navigation.navigate('dailyRankScreen')}
          >
            查看排行榜
          </DButton>
          <View style={styles.arrow}>
            <ArrowRightIcon size={ws(16)} color={BUTTON_TEXT} />
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  date: { lineHeight: ws(34), textAlign: 'center' },
  content: { gap: ws(10), paddingHorizontal: styleConfig.$appPaddingX, paddingBottom: ws(40) },
  undated: { paddingTop: ws(18) },
  tiles: { flexDirection: 'row', gap: ws(8) },
  button: { justifyContent: 'center', marginTop: ws(8) },
  // Beside the centred label.
  arrow: { position: 'absolute', left: '50%', marginLeft: ws(44), pointerEvents: 'none' },
});
