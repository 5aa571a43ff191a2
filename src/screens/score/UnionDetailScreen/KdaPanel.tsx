import { StyleSheet, View } from 'react-native';

import { battleImages } from '@/assets/battleImages';
import { DFastImage } from '@/components/DFastImage';
import { ArrowRightIcon } from '@/components/icons/arrows';
import { ShadowSocietyIcon } from '@/components/icons/guilds';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { UnionBattleSide } from '@/core/records/battles';
import { ws } from '@/core/scale';

import { getTowerIcon } from './getTowerIcon';

/** The totals and the towers of both guilds, mirrored around the middle. */
export function KdaPanel({ own, enemy }: Record<'own' | 'enemy', UnionBattleSide>) {
  return (
    <View style={styles.panel}>
      <Ground name="panel" />
      <Side isMine side={own} />
      <Text.LabelDark size={10} style={styles.label}>
        KDA
      </Text.LabelDark>
      <Side isMine={false} side={enemy} />
    </View>
  );
}

function Ground({ name }: { name: 'panel' | 'mark-plate' | 'kda-own' | 'kda-enemy' }) {
  const { source } = battleImages[`achievement/union/${name}`];
  return <DFastImage source={source} resizeMode="stretch" style={StyleSheet.absoluteFill} />;
}

function Side({ side, isMine }: { side: UnionBattleSide; isMine: boolean }) {
  const line = [styles.line, !isMine && styles.mirrored];
  const totals = [side.killCount, side.deathCount, side.assitCount]
    .map((count) => count ?? 0)
    .join('/');
  const arrow = (
    <View style={isMine && styles.turned}>
      <ArrowRightIcon size={ws(8)} color={styleConfig.text.color.$dark} />
    </View>
  );
  return (
    <View style={styles.side}>
      <View style={line}>
        <View style={styles.mark}>
          <Ground name="mark-plate" />
          <View>
            <ShadowSocietyIcon size={ws(35)} color={styleConfig.text.color.$default} />
          </View>
        </View>
        <View style={[line, styles.plate]}>
          <Ground name={isMine ? 'kda-own' : 'kda-enemy'} />
          <Text size={totals.length > 11 ? 12 : 15} color={isMine ? '#61C8EF' : '#FF6155'}>
            {totals}
          </Text>
        </View>
      </View>
      <View style={line}>
        <Text size={12} style={styles.name}>
          {isMine ? '己方' : '敌方'}
        </Text>
        <Tower isInner isMine={isMine} hp={side.tower3HpPercent ?? 0} />
        {arrow}
        <Tower isMine={isMine} hp={side.tower2HpPercent ?? 0} />
        {arrow}
        <Tower isMine={isMine} hp={side.tower1HpPercent ?? 0} />
      </View>
    </View>
  );
}

interface TowerProps {
  isMine: boolean;
  isInner?: boolean;
  hp: number;
}

function Tower({ isMine, isInner = false, hp }: TowerProps) {
  const source = getTowerIcon(isMine, isInner, hp);
  const label = `${isInner ? '内塔' : '外塔'}剩余${Math.round(hp * 100)}%`;
  return (
    <View accessible role="img" aria-label={label} style={styles.tower}>
      {!!source && <DFastImage source={source} style={styles.tower} />}
    </View>
  );
}

const MARK = ws(46);

const styles = StyleSheet.create({
  panel: { height: ws(115), flexDirection: 'row', paddingHorizontal: ws(12), paddingTop: ws(16) },
  label: {
    position: 'absolute',
    top: ws(16),
    left: 0,
    right: 0,
    lineHeight: MARK,
    textAlign: 'center',
  },
  side: { flex: 1, gap: ws(4) },
  line: { flexDirection: 'row', alignItems: 'center' },
  mirrored: { flexDirection: 'row-reverse' },
  turned: { transform: [{ rotate: '180deg' }] },
  mark: { width: MARK, height: MARK, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
  // It begins under the middle of the mark.
  plate: {
    width: ws(139),
    height: ws(22),
    marginHorizontal: -MARK / 2,
    paddingHorizontal: MARK / 2 + ws(6),
  },
  name: { width: MARK, textAlign: 'center' },
  tower: { width: ws(32), height: ws(32) },
});
