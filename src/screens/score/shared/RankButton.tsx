import { useContext } from 'react';
import { StyleSheet } from 'react-native';

import { BarIcon } from '@/components/icons/records';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { RoleIdContext } from '@/data/records/RoleIdContext';
import type { BattleRankType } from '@/data/records/scores';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

/** Opens a rank board. Only the player's own role has one. */
export function RankButton({ rankType }: { rankType: BattleRankType }) {
  const { roleId, type } = useContext(RoleIdContext);
  const linkTo = useLinkToScreen();
  if (type !== 'my' || !roleId) return null;
  return (
    <Touchable
      accessibilityLabel="排行榜"
      hitSlop={ws(11)}
      onPress={() =>
        linkTo({ screen: 'scoreRankScreen', params: { rankType, uid: roleId, userType: type } })
      }
      style={styles.button}
    >
      <BarIcon size={ws(15)} color={styleConfig.icon.$defaultColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: ws(22),
    height: ws(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: ws(0.5),
    borderColor: styleConfig.border.$color,
    backgroundColor: styleConfig.background.$dark,
  },
});
