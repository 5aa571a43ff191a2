import { StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { Stars } from '@/components/EquipmentDetail/Stars';
import { Title } from '@/components/EquipmentDetail/Title';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { secondFormat } from '@/core/format/time';
import type { DamageTotals, WeeklyChallengeReport, WeeklyRuns } from '@/core/records/reports';
import type { HolyRank } from '@/core/records/scores';
import { ws } from '@/core/scale';
import { getReportPictureUrl } from '@/core/settings';

import { ReportHeading } from '../shared/ReportHeading';
import { ExploreItem, NumItem, type Figure } from './ExploreItem';
import { BigFigure, Change } from './figures';
import { Plate } from './Plate';

const damageFigures = (totals?: DamageTotals | null): Figure[] => [
  ['累计伤害', totals?.cumulativeDamage],
  ['平均伤害', totals?.averageDamage],
];

const runFigures = (runs?: WeeklyRuns | null): Figure[] => [
  ['最快通关', secondFormat(runs?.minGameCompletedTime ?? 0)],
  ...damageFigures(runs),
];

/** The week's dungeons, rifts, bosses and battleground matches. */
export function Explore({ data }: { data?: WeeklyChallengeReport | null }) {
  const { dungeon, elderRift, hellfire, warSong } = data ?? {};
  return (
    <>
      <ReportHeading title="探索数据" />
      <PatternBox patternSize={ws(40)} boxStyle={styles.card}>
        <ExploreItem
          title="本周地下城挑战次数"
          play={dungeon}
          dtList={runFigures(dungeon)}
          after={!!dungeon?.dungeonTimes && <MostPlayed times={dungeon.dungeonTimes} />}
        />
        <ExploreItem
          title="本周Zanthe秘境挑战次数"
          play={elderRift}
          dtList={[
            ['一星', elderRift?.oneStarGems],
            ['二星', elderRift?.twoStarGems],
            ['五星', elderRift?.fiveStarGems],
          ]}
        />
        <ExploreItem title="本周魔王挑战次数" play={hellfire} dtList={runFigures(hellfire)} />
        <Title title="本周圣迹战歌挑战数据" />
        <View style={styles.halves}>
          <View style={[styles.half, styles.left]}>
            {warSong?.rank ? <Rank {...warSong} /> : <Text.Label>无挑战记录</Text.Label>}
          </View>
          <View style={styles.half}>
            <BigFigure size={26}>{warSong?.score ?? 0}</BigFigure>
            <Change pre={warSong?.periodOnPeriod} />
          </View>
        </View>
        <NumItem dtList={[['战斗场次', warSong?.playTimes], ...damageFigures(warSong)]} />
      </PatternBox>
    </>
  );
}

function MostPlayed({ times }: { times: number }) {
  return (
    <View style={styles.mostPlayed}>
      <DFastImage
        source={{ uri: getReportPictureUrl('dungeon-box') }}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.dungeon}>
        <Text.Secondary>挑战次数最多的副本</Text.Secondary>
        <Text.Main size={11}>疯王Calvrek</Text.Main>
      </View>
      <Text.Main size={24}>{times}</Text.Main>
    </View>
  );
}

function Rank({ icon, subRank, rankName }: HolyRank) {
  const stars = subRank ?? 0;
  return (
    <>
      <DFastImage
        source={{ uri: icon ?? '' }}
        resizeMode="stretch"
        size={ws(stars < 0 ? 90 : 78)}
      />
      {stars >= 0 && <Stars total={5} activeNum={stars % 5} size={10} />}
      <Plate picture={{ ...images['achievement/score/tab'], width: 75, height: 18 }}>
        <Text.Main size={12} style={styles.rankName}>
          {rankName}
        </Text.Main>
      </Plate>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: styleConfig.$appPaddingX,
    paddingHorizontal: ws(12),
    paddingBottom: ws(18),
    backgroundColor: '#221D18',
  },
  mostPlayed: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(24),
    height: ws(80),
    paddingHorizontal: ws(14),
    borderWidth: ws(0.33),
    borderColor: styleConfig.border.$thinColor,
  },
  dungeon: { gap: ws(4) },
  halves: {
    flexDirection: 'row',
    marginBottom: ws(4),
    paddingVertical: ws(12),
    backgroundColor: '#1a1713',
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: ws(4) },
  left: { borderRightWidth: ws(0.33), borderRightColor: '#433B2F' },
  rankName: { paddingHorizontal: ws(10) },
});
