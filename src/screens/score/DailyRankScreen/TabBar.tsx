import { StyleSheet, View } from 'react-native';

import { DTabSelect } from '@/components/TabView/DTabSelect';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { DailyRankType } from '@/core/records/boards';
import { ws } from '@/core/scale';

interface DailyBoard {
  rankType: DailyRankType;
  /** Of the value column, and of the sub-tab. */
  valueName: string;
}

const dropBoards = (rankType: DailyRankType): DailyBoard[] => [{ rankType, valueName: '掉落数量' }];

const battleBoards = (mode: 'fuben' | 'hellfire' | 'warSong'): DailyBoard[] => [
  { rankType: `${mode}Times`, valueName: '参与次数' },
  { rankType: `${mode}Damage`, valueName: '累计伤害' },
  { rankType: `${mode}AverageDamage`, valueName: '平均伤害' },
];

const TABS = [
  { name: '传奇装备', boards: dropBoards('orangeNum') },
  { name: '套装装备', boards: dropBoards('greenNum') },
  { name: '副本', boards: battleBoards('fuben') },
  { name: '挑战魔神', boards: battleBoards('hellfire') },
  { name: '圣迹战歌', boards: battleBoards('warSong') },
];

export const FIRST_BOARD = TABS[0].boards[0];

interface TabBarProps {
  value: DailyBoard;
  onChange: (board: DailyBoard) => void;
}

/** Chooses one of the eleven boards. A tab always opens on its first. */
export function TabBar({ value, onChange }: TabBarProps) {
  const tab = TABS.findIndex(({ boards }) => boards.includes(value));
  const { boards } = TABS[tab];
  return (
    <View>
      <DTabSelect
        tabs={TABS.map(({ name }) => name)}
        value={tab}
        onChangeTab={(index) => onChange(TABS[index].boards[0])}
      />
      {boards.length > 1 && (
        <View accessibilityRole="tablist" style={styles.subTabs}>
          {boards.map((board) => (
            <Touchable
              key={board.rankType}
              accessibilityRole="tab"
              aria-selected={board === value}
              hitSlop={{ top: 5, bottom: 15 }}
              onPress={() => onChange(board)}
              style={[styles.subTab, board === value && styles.chosen]}
            >
              <Text size={12} color={board === value ? $black : $inactive}>
                {board.valueName}
              </Text>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const { $black, $inactive } = styleConfig.text.color;

const styles = StyleSheet.create({
  subTabs: {
    flexDirection: 'row',
    gap: ws(8),
    paddingVertical: ws(5),
    paddingHorizontal: ws(9),
    borderBottomWidth: ws(0.33),
    borderBottomColor: styleConfig.border.$thinColor,
  },
  subTab: {
    flex: 1,
    height: ws(24),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#3B332C',
  },
  chosen: { backgroundColor: '#8e7d5a' },
});
