import { FactLine } from '@/components/role/FactLine';
import { Lv } from '@/components/role/Lv';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { CareerText } from '@/core/enums/career';
import type { GameRole } from '@/core/records/account';
import { ws } from '@/core/scale';

interface RoleIdLineProps {
  role: GameRole;
  uidLabel: string;
  /** For use on a light panel. */
  isOnLight?: boolean;
}

const { color } = styleConfig.text;

const ON_DARK = { text: color.$dark, divider: color.$label, godLv: styleConfig.color.$purple };
const ON_LIGHT = { text: '#40372e', divider: '#7d6c50', godLv: '#4b2f7e' };

/** Number, career and level: what distinguishes a player's roles. */
export function RoleIdLine({ role, uidLabel, isOnLight }: RoleIdLineProps) {
  const colors = isOnLight ? ON_LIGHT : ON_DARK;
  const text = { color: colors.text };
  return (
    <FactLine dividerColor={colors.divider} room={ws(4)}>
      <Text size={11} style={text}>
        {uidLabel}
        {role.uid}
      </Text>
      <Text size={11} style={text}>
        {CareerText[role.careerId] ?? '-'}
      </Text>
      <Lv
        size={11}
        lv={role.lv}
        godLv={role.godLv ?? 0}
        lvStyle={text}
        godLvStyle={{ color: colors.godLv }}
      />
    </FactLine>
  );
}
