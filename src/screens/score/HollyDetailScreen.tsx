import { StyleSheet, View } from 'react-native';

import { DHeading } from '@/components/decor/DHeading';
import { Trend } from '@/components/decor/Trend';
import { DFastImage } from '@/components/DFastImage';
import { Stars } from '@/components/EquipmentDetail/Stars';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { HolyBattleDetail } from '@/core/records/battles';
import { ws } from '@/core/scale';
import { HOLY_HEADER_URL } from '@/core/settings';
import { useBattleDetail } from '@/data/records/battleDetails';
import { useRouteParams } from '@/hooks/useRouteParams';

import {
  BaseHurtDetailPage,
  type BattleHeaderProps,
  type BattleTableProps,
} from './battle/BaseHurtDetailPage';
import { BaseVsDetailContent, siegeSides } from './battle/BaseVsDetailContent';
import { Fact, HeaderBox, MatchResult } from './battle/headerParts';

const STRIP_HEIGHT = ws(71);
const MAX_STARS = 5;

/** One battleground match. */
export function HollyDetailScreen() {
  const { id, uid } = useRouteParams<'hollyDetailScreen'>();
  const query = useBattleDetail('holy', id);
  return (
    <BaseHurtDetailPage
      query={query}
      uid={uid}
      title="圣迹战歌详情"
      headerHeight={ws(175)}
      Header={BaseHeader}
      Table={HollyDetailContent}
    />
  );
}

function HollyDetailContent({ info, ...table }: BattleTableProps<HolyBattleDetail>) {
  const sides = siegeSides(info, !!info.camp?.includes('攻'), { attack: '-攻', defense: '-守' });
  return <BaseVsDetailContent {...table} {...sides} />;
}

function BaseHeader({ info, h }: BattleHeaderProps<HolyBattleDetail>) {
  return (
    <HeaderBox h={h} picture={HOLY_HEADER_URL} pictureHeight={h - STRIP_HEIGHT}>
      <MatchResult info={info}>
        {!!info.camp && <Fact>{info.camp}</Fact>}
        <Fact>圣迹战歌</Fact>
        <Fact>{`${info.attack_num ?? 0}v${info.defense_num ?? 0}`}</Fact>
      </MatchResult>
      <RankStrip info={info} />
    </HeaderBox>
  );
}

/** Where the match left the player in the ladder. */
function RankStrip({ info }: { info: HolyBattleDetail }) {
  const stars = Math.min(info.subRank ?? 0, MAX_STARS);
  const hasGained = (info.add_score ?? 0) > 0;
  return (
    <View style={styles.strip}>
      <View style={styles.emblem}>
        {!!info.icon && <DFastImage source={{ uri: info.icon }} size={ws(stars > 0 ? 40 : 52)} />}
        {stars > 0 && <Stars total={MAX_STARS} activeNum={stars} size={10} />}
      </View>
      <Text.Secondary size={12} style={styles.label}>
        本局结算段位
      </Text.Secondary>
      <DHeading numberOfLines={1} style={styles.rankName}>
        {info.rankName}
      </DHeading>
      <Text.Secondary size={12} style={styles.label}>
        积分
      </Text.Secondary>
      <DHeading color="#B75228">{info.score ?? 0}</DHeading>
      <Trend
        direction={hasGained ? 'up' : 'down'}
        color={hasGained ? undefined : styleConfig.text.color.$dark}
        arrowSize={ws(16)}
        textSize={13}
      >
        {info.add_score || '-'}
      </Trend>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: STRIP_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: ws(4),
    paddingHorizontal: styleConfig.$appPaddingX,
    borderBottomWidth: ws(0.67),
    borderBottomColor: styleConfig.border.$thinColor,
  },
  emblem: { alignItems: 'center' },
  label: { flexShrink: 0 },
  rankName: { flexShrink: 1 },
});
