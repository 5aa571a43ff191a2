import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { PatternBox } from '@/components/decor/PatternBox';
import { DFastImage } from '@/components/DFastImage';
import { FormatText } from '@/components/EquipmentDetail/FormatText';
import { AdventurerIcon, ShadowSocietyIcon, ZantheIcon } from '@/components/icons/guilds';
import type { IconProps } from '@/components/icons/Icon';
import { TowerIcon } from '@/components/icons/records';
import { Popover } from '@/components/overlay/Popover';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { Avatar } from '@/components/user/Avatar';
import type { UnionInfo } from '@/core/records/guilds';
import { ws } from '@/core/scale';

interface GuildType {
  text: string;
  Icon: ComponentType<IconProps>;
  figure?: (guild: UnionInfo) => string | number;
}

const GUILD_TYPES: Partial<Record<number, GuildType>> = {
  1: { text: '冒险者工会', Icon: AdventurerIcon },
  2: { text: '暗影会工会', Icon: ShadowSocietyIcon, figure: ({ level }) => level ?? 0 },
  3: { text: 'Zanthe者工会', Icon: ZantheIcon, figure: ({ weekNum }) => `${weekNum ?? 0}周` },
};

/** The guild card, or an invitation for a role without a guild. */
export function MyUnion({ guild }: { guild?: UnionInfo | null }) {
  if (guild?.name) return <Card guild={guild} />;
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <Text.Label>当前暂无工会</Text.Label>
      </View>
      <Text.Secondary size={12} style={styles.invitation}>
        加入暗影会工会，体验畅快工会战 ！
      </Text.Secondary>
    </View>
  );
}

function Card({ guild }: { guild: UnionInfo }) {
  const type = GUILD_TYPES[guild.type ?? 0];
  const portrait = guild.chairMan?.feature;
  return (
    <View testID="guild" style={styles.card}>
      <View style={styles.title}>
        {type && <type.Icon size={ws(21)} color={styleConfig.icon.$defaultColor} />}
        <Text.Main textSize="xl" numberOfLines={1} flex={1}>
          {guild.name}
        </Text.Main>
      </View>
      <View style={styles.box}>
        <View style={styles.line}>
          <Avatar
            size={ws(32)}
            showBg
            hideHeaderFrame
            source={portrait ? { uri: portrait } : undefined}
          />
          <View style={styles.rest}>
            <Text.LabelDark size={11}>会长</Text.LabelDark>
            <Text size={13} numberOfLines={1}>
              {guild.chairMan?.name || '-'}
            </Text>
          </View>
        </View>
        <View style={[styles.line, styles.bottom]}>
          <View style={styles.rest}>
            <Fact name="工会成员" figure={`${guild.memNum ?? 0}/${guild.maxNum ?? 0}`} />
            <Fact name={type?.text ?? '-'} figure={type?.figure?.(guild)} />
          </View>
          <TowerBonus guild={guild} />
        </View>
      </View>
    </View>
  );
}

const Fact = ({ name, figure }: { name: string; figure?: string | number }) => (
  <View style={styles.line}>
    <Text.LabelDark size={12}>{name}</Text.LabelDark>
    <Text size={13}>{figure}</Text>
  </View>
);

function TowerBonus({ guild: { curseTowerNum, curseTowerTips } }: { guild: UnionInfo }) {
  return (
    <Popover
      placement="left bottom"
      offset={ws(4)}
      crossOffset={-ws(20)}
      accessibilityLabel="加成效果"
      style={styles.popover}
      trigger={({ open }) => (
        <Touchable
          accessibilityLabel={`灾厄之塔 ${curseTowerNum ?? 0}`}
          hitSlop={ws(11)}
          onPress={open}
          style={styles.towers}
        >
          <TowerIcon size={ws(23)} color="#80AC60" />
          <Text>{curseTowerNum ?? 0}</Text>
        </Touchable>
      )}
    >
      <PatternBox patternSize={ws(26)} boxStyle={styles.bonus}>
        <Text.Main size={10} textAlign="center">
          加成效果
        </Text.Main>
        <Divider type="diamondShort" style={styles.diamond} />
        {!curseTowerTips?.length && (
          <Text.Secondary size={10} textAlign="center" mt={ws(18)}>
            暂无加成效果
          </Text.Secondary>
        )}
        {curseTowerTips?.map(({ icon, desc }, index) => (
          <View key={index} style={styles.tip}>
            {!!icon && <DFastImage source={{ uri: icon }} resizeMode="contain" size={ws(16)} />}
            <FormatText content={desc} defaultColor={styleConfig.tabBar.$defaultColor} flex={1} />
          </View>
        ))}
      </PatternBox>
    </Popover>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: ws(8) },
  title: { height: ws(46), flexDirection: 'row', alignItems: 'center', gap: ws(6) },
  invitation: {
    lineHeight: ws(30),
    textAlign: 'center',
    backgroundColor: styleConfig.background.$dark,
  },
  box: { gap: ws(10), padding: ws(12), backgroundColor: styleConfig.background.$dark },
  line: { flexDirection: 'row', alignItems: 'center', gap: ws(8) },
  bottom: { alignItems: 'flex-end' },
  rest: { flex: 1, gap: ws(2) },
  towers: { flexDirection: 'row', alignItems: 'center', gap: ws(2) },
  popover: { width: ws(158) },
  bonus: { minHeight: ws(107), gap: ws(4), padding: ws(11) },
  diamond: { width: ws(152.67), alignSelf: 'center' },
  tip: { flexDirection: 'row', alignItems: 'center', gap: ws(4) },
});
