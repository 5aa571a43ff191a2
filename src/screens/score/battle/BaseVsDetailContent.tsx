/*
 * Lays out a match as two columns, the user's side on the left. `siegeSides` turns attack and
 * defense into own and enemy side, and its result can be spread into `BaseVsDetailContent`. That
 * component orders each side by the chosen sort type, finds the highest counts of the match and
 * pairs the players by place. Each pair is a row that keeps its own state of which player's damage
 * is folded out beneath it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { battleImages } from '@/assets/battleImages';
import { DFastImage } from '@/components/DFastImage';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { BattlePlayer, BattleSide, SiegeDetail } from '@/core/records/battles';
import { ws } from '@/core/scale';

import { DamageBreakdown } from './DamageBreakdown';
import { oneDecimal } from './damageText';
import { Fold, FoldToggle } from './Fold';
import { useSortGroups } from './hurtSort';
import { VersusCell, type TopCounts } from './VersusCell';

interface BaseVsDetailContentProps {
  mySide?: BattleSide | null;
  enemySide?: BattleSide | null;
  /** Follow "己方" and "敌方". */
  myTitle?: string;
  enemyTitle?: string;
  /**
   * Left out, it counts as false, and the victory mark goes to the enemy's title.
   */
  isWin?: boolean;
  uid?: number;
  hideExpend?: boolean;
}

/** The sides of a match of attackers against defenders, the user's side first. */
export function siegeSides(
  { combat_detail: sides, isWin }: SiegeDetail,
  isAttacking: boolean,
  titles: { attack: string; defense: string },
): BaseVsDetailContentProps {
  // The record is keyed by role, not by user. For a defending user `mine` is 'defense', so
  // `mySide` and `myTitle` both come from the defense entries and the enemy gets the attack ones.
  // Without `combat_detail` both sides are undefined and only the titles are filled.
  const mine = isAttacking ? 'attack' : 'defense';
  const theirs = isAttacking ? 'defense' : 'attack';
  return {
    isWin,
    mySide: sides?.[mine],
    enemySide: sides?.[theirs],
    myTitle: titles[mine],
    enemyTitle: titles[theirs],
  };
}

/** Both sides of a match, the players of the same place in the page's order side by side. */
export function BaseVsDetailContent({
  mySide,
  enemySide,
  myTitle = '',
  enemyTitle = '',
  isWin = false,
  ...row
}: BaseVsDetailContentProps) {
  // Each side is ordered by itself, so the third row compares the third of one side with the third
  // of the other.
  const mine = useSortGroups(mySide?.groups);
  const enemies = useSortGroups(enemySide?.groups);
  const everybody = [...mine, ...enemies];
  // Taken over both sides, so the best of the match stands out and not the best of each column.
  // The leading 0 is needed because `Math.max` of nothing is -Infinity; a missing count is taken
  // as 0. Kills of 3, undefined and 7 give 7.
  const top = {
    kills: Math.max(0, ...everybody.map(({ killCount }) => killCount ?? 0)),
    assists: Math.max(0, ...everybody.map(({ assitCount }) => assitCount ?? 0)),
  };
  // The longer side sets the number of rows. With 5 players against 3 there are 5 rows, and in the
  // last two the enemy entry is undefined, which leaves that half empty but keeps its width.
  return (
    <View>
      <View style={styles.titles}>
        <SideTitle text={`己方${myTitle}`} color="#214E5F" hasWon={isWin} />
        <SideTitle text={`敌方${enemyTitle}`} color="#9E1A14" hasWon={!isWin} />
      </View>
      {Array.from({ length: Math.max(mine.length, enemies.length) }, (_, place) => (
        <HollyVSItem
          key={place}
          {...row}
          players={[mine[place], enemies[place]]}
          isFirst={place === 0}
          top={top}
        />
      ))}
    </View>
  );
}

/**
 * The victory mark is positioned absolutely, so it doesn't push the centred text aside. Its label
 * is built from the title, as in 己方获胜.
 */
function SideTitle({ text, color, hasWon }: { text: string; color: string; hasWon: boolean }) {
  return (
    <View style={[styles.title, { backgroundColor: color }]}>
      <Text textSize="s">{text}</Text>
      {hasWon && (
        <View accessible role="img" aria-label={`${text}获胜`} style={styles.victory}>
          <DFastImage source={battleImages['achievement/battle/victory'].source} size={ws(32)} />
        </View>
      )}
    </View>
  );
}

interface HollyVSItemProps extends Pick<BaseVsDetailContentProps, 'uid' | 'hideExpend'> {
  /** The smaller side has nobody in the last rows. */
  players: [own?: BattlePlayer, enemy?: BattlePlayer];
  /**
   * The first row has no line above its cells.
   */
  isFirst: boolean;
  top: TopCounts;
}

function HollyVSItem({ players, isFirst, top, uid, hideExpend }: HollyVSItemProps) {
  // The index of the open side: 0 own, 1 enemy, undefined for none. One value for both means that
  // opening one closes the other: with 0 open, a press on the enemy's arrow gives 1, and a second
  // press gives undefined. Rows are keyed by place, so this state stays with the place when the
  // order changes.
  const [openSide, setOpenSide] = useState<number>();
  // The folds come after the two halves, not inside them, so a breakdown gets the full width. With
  // `hideExpend` there are no arrows, so `openSide` stays undefined and the folds render nothing.
  return (
    <View>
      <View style={styles.row}>
        {players.map((item, side) => (
          <View key={side} style={[styles.half, side > 0 && styles.enemyHalf]}>
            {item && (
              <View
                testID={side ? 'enemy-player' : 'own-player'}
                style={[styles.cell, !isFirst && styles.divided, hideExpend && styles.spaced]}
              >
                <VersusCell item={item} uid={uid} top={top} />
                {!hideExpend && (
                  <FoldToggle
                    playerName={item.name}
                    isOpen={openSide === side}
                    onPress={() => setOpenSide(openSide === side ? undefined : side)}
                  />
                )}
              </View>
            )}
          </View>
        ))}
      </View>
      {players.map(
        (item, side) =>
          item && (
            <Fold key={side} isOpen={openSide === side}>
              <DamageBreakdown item={item} formatSmall={oneDecimal} />
            </Fold>
          ),
      )}
    </View>
  );
}

const { $thinColor } = styleConfig.border;

const styles = StyleSheet.create({
  // The victory mark reaches above the boxes.
  titles: { flexDirection: 'row', marginTop: ws(6) },
  title: { flex: 1, height: ws(26), alignItems: 'center', justifyContent: 'center' },
  victory: { position: 'absolute', top: -ws(6), right: ws(6) },
  row: { flexDirection: 'row' },
  half: { width: '50%', paddingHorizontal: ws(10) },
  enemyHalf: { borderLeftWidth: ws(0.67), borderLeftColor: $thinColor },
  cell: { flexGrow: 1, paddingTop: ws(10) },
  divided: { borderTopWidth: ws(0.67), borderTopColor: $thinColor },
  spaced: { paddingBottom: ws(10) },
});
