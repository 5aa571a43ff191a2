/*
 * Draws one player's half of a row: portrait, name and figures above, the damage at the bottom.
 * The caller passes in the highest counts of the match, and `Count` compares the player's own with
 * them to pick the text colour. Marks that only some battles have, such as towers or spirit,
 * appear when their field is present.
 */
import { StyleSheet, View } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { BattleRateIcon } from '@/components/icons/records';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { BattlePlayer } from '@/core/records/battles';
import { ws } from '@/core/scale';
import { TOWERS_DEFENDED_URL, TOWERS_OCCUPIED_URL } from '@/core/settings';

import { KdaPlate } from '../shared/KdaPlate';
import { oneDecimal } from './damageText';
import { PlayerDamage, PlayerName, PlayerPortrait } from './playerParts';

/** The highest counts of both sides. */
export interface TopCounts {
  /**
   * Zero when nobody has a kill, which `Count` does not treat as a best.
   */
  kills: number;
  assists: number;
}

interface VersusCellProps {
  item: BattlePlayer;
  uid?: number;
  top: TopCounts;
}

/** One player in the table of a match. */
export function VersusCell({ item, uid, top }: VersusCellProps) {
  // The presence checks differ on purpose of the data: `towersDefenceNum` and `spiritNum` may be 0
  // and are then still shown, while an icon address must not be empty. The defended count decides
  // for both tower marks; a missing occupied count is shown as 0. A missing `kda` reads 0.0.
  return (
    <View style={styles.cell}>
      <View style={styles.head}>
        <PlayerPortrait item={item} size={42} />
        <View style={styles.beside}>
          <PlayerName item={item} uid={uid} size={12} />
          <View style={styles.figures}>
            <KdaPlate small isTheBest={item.isTheBest}>
              {oneDecimal(item.kda ?? 0)}
            </KdaPlate>
            <View style={styles.counts}>
              {!!item.spiritSkillIcon && (
                <DFastImage source={{ uri: item.spiritSkillIcon }} style={styles.spiritSkill} />
              )}
              <Text.Secondary size={10}>
                <Count value={item.killCount} top={top.kills} />/{item.deathCount ?? 0}/
                <Count value={item.assitCount} top={top.assists} />
              </Text.Secondary>
              {typeof item.towersDefenceNum === 'number' && (
                <View style={styles.marks}>
                  <Towers label="守塔" icon={TOWERS_DEFENDED_URL} count={item.towersDefenceNum} />
                  <Towers label="占塔" icon={TOWERS_OCCUPIED_URL} count={item.towersOccupyNum} />
                </View>
              )}
            </View>
          </View>
        </View>
      </View>
      <PlayerDamage
        item={item}
        size={11}
        extra={
          item.spiritNum != null && (
            <View style={[styles.marks, styles.spirit]}>
              <Text.Secondary size={10}>{item.spiritNum}</Text.Secondary>
              <BattleRateIcon size={ws(13)} color="#776B59" />
            </View>
          )
        }
      />
    </View>
  );
}

/**
 * With a top of 7, a 7 is highlighted and a 3 is not, and everyone who ties at 7 is highlighted.
 * The test of `value` itself excludes 0, since otherwise all players would stand out in a match
 * without kills.
 */
function Count({ value, top }: { value?: number; top: number }) {
  const Figure = value && value === top ? Text.Primary : Text.Secondary;
  return <Figure size={10}>{value ?? 0}</Figure>;
}

/**
 * Grouped into one accessible element, so a screen reader says the label and the count together,
 * as in 守塔3, instead of a bare number.
 */
function Towers({ label, icon, count }: { label: string; icon: string; count?: number }) {
  return (
    <View accessible aria-label={`${label}${count ?? 0}`} style={styles.marks}>
      <DFastImage source={{ uri: icon }} size={ws(15)} />
      <Text.Secondary size={10}>{count ?? 0}</Text.Secondary>
    </View>
  );
}

/**
 * `beside` takes the width left by the portrait, and `figures` may wrap within it. The automatic
 * left margin keeps `counts` at the right edge, on the same line as the plate or on the next one.
 */
const styles = StyleSheet.create({
  // The bars of a row stay level when one player has more marks than the other.
  cell: { flexGrow: 1, justifyContent: 'space-between', gap: ws(8) },
  // A four-digit paragon level is wider than the portrait.
  head: { flexDirection: 'row', gap: ws(8), paddingLeft: ws(4) },
  beside: { flex: 1, gap: ws(2) },
  figures: {
    minHeight: ws(24),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
  },
  counts: { marginLeft: 'auto', alignItems: 'flex-end' },
  spiritSkill: {
    width: ws(12),
    height: ws(12),
    borderRadius: ws(6),
    borderWidth: ws(0.33),
    borderColor: styleConfig.border.$color,
  },
  marks: { flexDirection: 'row', alignItems: 'center', gap: ws(1) },
  spirit: { marginLeft: 'auto' },
});
