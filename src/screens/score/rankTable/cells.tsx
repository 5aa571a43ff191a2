import { StyleSheet, View } from 'react-native';

import { UserIcon } from '@/components/icons/menu';
import { RankPlace } from '@/components/rank/RankPlace';
import { RoleAvatar } from '@/components/role/RoleAvatar';
import { Text, type TextProps } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import type { BattleRankItem } from '@/core/records/boards';
import { ws } from '@/core/scale';

const { $black, $default, $secondary } = styleConfig.text.color;

export const defaultRankRender = ({ rank }: { rank: number }) => (
  <RankPlace place={rank} textSize={12} />
);

/** The first two rows have a light background, on which only black is readable. */
const isLightRow = (index: number) => index < 2;

export function CellText({ index, ...props }: TextProps & { index: number }) {
  return <Text size={12} color={isLightRow(index) ? $black : $default} {...props} />;
}

interface CellProps {
  item: Pick<BattleRankItem, 'name' | 'headImage' | 'captainName'>;
  index: number;
}

/** A role's portrait and name. */
export function TeamItem({ item, index }: CellProps) {
  return (
    <View style={[styles.line, styles.role]}>
      {!!item.headImage && <RoleAvatar source={item.headImage} size={ws(24)} showOnline={false} />}
      <CellText index={index} numberOfLines={1} style={styles.name}>
        {item.name}
      </CellText>
    </View>
  );
}

/** A warband's name over its captain. */
export function DevilTeamItem({ item, index }: CellProps) {
  const color = isLightRow(index) ? $black : $secondary;
  return (
    <View style={styles.team}>
      <CellText index={index} numberOfLines={1}>
        {item.name}
      </CellText>
      <View style={styles.line}>
        <UserIcon size={ws(14)} color={color} />
        <Text textSize="s" color={color} numberOfLines={1} style={styles.name}>
          {item.captainName}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  team: { alignSelf: 'stretch' },
  line: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: ws(4) },
  role: { gap: ws(8) },
  name: { flex: 1 },
});
