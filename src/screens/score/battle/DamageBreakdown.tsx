/*
 * Lists a player's damage in three titled groups: one row per skill, one for the gems and one for
 * everything else. Each row goes through `DamageDetailItem`, which puts an icon before a bar
 * filled to the share and writes the figure into the bar. The last title also has an icon that
 * opens an explanation in a popover. `formatSmall` is only handed through to the figures.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { battleImages } from '@/assets/battleImages';
import { ProgressBar } from '@/components/decor/ProgressBar';
import { DFastImage } from '@/components/DFastImage';
import { InfoIcon } from '@/components/icons/marks';
import { BarIcon } from '@/components/icons/records';
import { Popover } from '@/components/overlay/Popover';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { BattlePlayer, DamageShare } from '@/core/records/battles';
import { ws } from '@/core/scale';

import { DAMAGE_COLORS, DamageFigure } from './playerParts';

/**
 * One size for the icons of all three groups, so that their bars start at the same distance from
 * the left and are equally long.
 */
const ICON_SIZE = ws(22);
const OTHER_DAMAGE_HELP =
  '除普攻、主动技能、传奇宝石伤害外，其他伤害占总 伤害的比例。例如：套装技能伤害、装备突破技能 伤害、传世属性技能伤害、灾厄属性';

interface DamageBreakdownProps {
  item: BattlePlayer;
  /** For amounts that are not abbreviated. */
  formatSmall?: (value: number) => string;
}

/** Where a player's damage came from: skills, gems and the rest. */
export function DamageBreakdown({ item, formatSmall }: DamageBreakdownProps) {
  // The fallback object keeps the destructuring from throwing when a player has no details. All
  // three are then undefined, and the panel shows its titles without rows.
  const { skill_damage: skills, gem_damage: gems, other_damage: other } = item.damage_detail ?? {};
  // The titles don't depend on the data, while each row needs its entry. A skill without an icon
  // still draws its empty circle, which holds the place so that the bar doesn't move left.
  return (
    <View testID="damage-breakdown" style={styles.panel}>
      <Text.LabelDark size={12}>技能伤害占比统计</Text.LabelDark>
      {skills?.map((skill, index) => (
        <DamageDetailItem key={index} damage={skill} formatSmall={formatSmall}>
          <View style={styles.skill}>
            {!!skill.icon && (
              <DFastImage source={{ uri: skill.icon }} style={StyleSheet.absoluteFill} />
            )}
          </View>
        </DamageDetailItem>
      ))}
      <Text.LabelDark size={12}>宝石伤害占比统计</Text.LabelDark>
      {gems && (
        <DamageDetailItem damage={gems} formatSmall={formatSmall}>
          <DFastImage source={battleImages['achievement/battle/gem'].source} size={ICON_SIZE} />
        </DamageDetailItem>
      )}
      <View style={styles.line}>
        <Text.LabelDark size={12}>其他伤害占比统计</Text.LabelDark>
        <OtherDamageHelp />
      </View>
      {other && (
        <DamageDetailItem damage={other} formatSmall={formatSmall}>
          <BarIcon size={ICON_SIZE} color={styleConfig.text.color.$default} />
        </DamageDetailItem>
      )}
    </View>
  );
}

interface DamageDetailItemProps extends Pick<DamageBreakdownProps, 'formatSmall'> {
  /**
   * `damage_percent` fills the bar; the whole entry goes to the figure.
   */
  damage: DamageShare;
  /** The icon. */
  children: ReactNode;
}

/**
 * The figure is a child of the bar and not a neighbour, so the bar can take all the width the icon
 * leaves, and a long amount doesn't shorten it.
 */
function DamageDetailItem({ damage, formatSmall, children }: DamageDetailItemProps) {
  return (
    <View style={styles.line}>
      {children}
      <ProgressBar
        value={damage.damage_percent}
        height={ws(12)}
        color={DAMAGE_COLORS.bar}
        trackColor="#1B1713"
        style={styles.bar}
      >
        <DamageFigure entry={damage} size={10} formatSmall={formatSmall} />
      </ProgressBar>
    </View>
  );
}

/**
 * The popover hands its state and its `open` function to the trigger. A press only opens; closing
 * is left to the popover. The icon is small, so the touch area is widened: 16 plus 20 on each side
 * makes 56 design points across.
 */
function OtherDamageHelp() {
  return (
    <Popover
      placement="bottom"
      style={styles.help}
      trigger={({ isOpen, open }) => (
        <Touchable aria-label="其他伤害说明" hitSlop={ws(20)} onPress={open}>
          <InfoIcon size={ws(16)} color={isOpen ? '#FAEEBA' : '#B75228'} />
        </Touchable>
      )}
    >
      <Text size={12}>{OTHER_DAMAGE_HELP}</Text>
    </Popover>
  );
}

/**
 * The panel's colour is shared with the tip that `FoldToggle` draws, which makes the two look like
 * one shape. In `skill`, half of `ICON_SIZE` as radius gives a circle, and the hidden overflow
 * cuts the square picture to it.
 */
const styles = StyleSheet.create({
  panel: {
    gap: ws(8),
    paddingVertical: ws(12),
    paddingHorizontal: styleConfig.$appPaddingX,
    backgroundColor: DAMAGE_COLORS.panel,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  skill: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    borderRadius: ICON_SIZE / 2,
    borderWidth: ws(0.67),
    borderColor: styleConfig.border.$color,
    backgroundColor: styleConfig.background.$light,
    overflow: 'hidden',
  },
  bar: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingRight: ws(4),
    borderWidth: ws(0.33),
    borderColor: styleConfig.border.$darkColor,
  },
  help: { width: ws(310), padding: ws(12), backgroundColor: '#000' },
});
