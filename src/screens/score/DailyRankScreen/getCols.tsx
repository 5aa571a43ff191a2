import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/Touchable';
import { numFormat } from '@/core/format/number';
import type { DailyRankItem } from '@/core/records/boards';
import { ws } from '@/core/scale';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { CellText, defaultRankRender, TeamItem } from '../rankTable/cells';
import { ROW_HEIGHT, type RankColumn } from '../rankTable/RankRows';

export const getCols = (valueName: string): RankColumn<DailyRankItem>[] => [
  { name: '排名', w: ws(60), align: 'left', render: defaultRankRender },
  {
    name: '玩家信息',
    align: 'left',
    render: (item, index) => <RankItem item={item} index={index} />,
  },
  {
    name: valueName,
    w: ws(100),
    align: 'right',
    render: ({ score }, index) => <CellText index={index}>{numFormat(score ?? 0)}</CellText>,
  },
];

/** Opens the player's page, if they have an account in the app. */
function RankItem({ item, index }: { item: DailyRankItem; index: number }) {
  const navigation = useRootNavigation();
  return (
    <Touchable
      disabled={!item.appuid}
      onPress={() => navigation.navigate('personCenterScreen', { appuid: String(item.appuid) })}
      style={styles.player}
    >
      <TeamItem item={item} index={index} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  player: { alignSelf: 'stretch', height: ROW_HEIGHT, justifyContent: 'center' },
});
