import { StyleSheet, View } from 'react-native';

import { personImages } from '@/assets/personImages';
import { DHeading } from '@/components/decor/DHeading';
import { DFastImage } from '@/components/DFastImage';
import { ArrowRight2Icon } from '@/components/icons/arrows';
import { RoleDesc } from '@/components/role/RoleDesc';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { Avatar } from '@/components/user/Avatar';
import { ws } from '@/core/scale';
import { useLatestRole } from '@/data/records/latestRole';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

function Tile({ label, value }: { label: string; value?: string | number }) {
  return (
    <View style={styles.tile}>
      <DFastImage
        source={personImages['personCenter/score-tile'].source}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <Text.LabelDark textSize="xs">{label}</Text.LabelDark>
      <Text.Main textSize="l" style={styles.value}>
        {value}
      </Text.Main>
    </View>
  );
}

/** The role that another player played last, with a link to their records. */
export function TinyScore({ appuid }: { appuid: number }) {
  const linkToScreen = useLinkToScreen();
  const { data: role, isFetching, isError, refetch } = useLatestRole(appuid);

  const openRecords = () => {
    if (!role) return;
    const params = { appuid, uid: role.uid, gender: role.gender, career: role.careerId };
    linkToScreen({ screen: 'otherUserScoreScreen', params });
  };

  return (
    <View testID="record-card">
      <View style={styles.top}>
        <DHeading>战绩</DHeading>
        <Touchable disabled={!role} hitSlop={12} onPress={openRecords} style={styles.more}>
          <Text.Label textSize="s">更多</Text.Label>
          <ArrowRight2Icon size={ws(16)} color={styleConfig.text.color.$label} />
        </Touchable>
      </View>
      <View style={[styles.role, !role && styles.noRole]}>
        <Avatar
          showBg
          hideHeaderFrame
          size={ws(63.33)}
          source={role?.feature ? { uri: role.feature } : undefined}
        />
        {role && (
          <View style={styles.facts}>
            <Text textSize="xl" numberOfLines={1}>
              {role.name}
            </Text>
            <RoleDesc role={role} />
            <View style={styles.tiles}>
              <Tile label="战斗等级" value={role.attStr} />
              <Tile label="共鸣度" value={role.resonanceValue} />
            </View>
          </View>
        )}
        {role === null && <Text.LabelDark>无角色</Text.LabelDark>}
        {role === undefined && isError && !isFetching && (
          <Touchable hitSlop={12} onPress={() => void refetch()}>
            <Text.LabelDark>加载失败，点击重试</Text.LabelDark>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: {
    height: ws(50),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  more: { flexDirection: 'row', alignItems: 'center' },
  role: { flexDirection: 'row', gap: ws(14) },
  noRole: { alignItems: 'center' },
  facts: { flex: 1, gap: ws(4) },
  tiles: { flexDirection: 'row', gap: ws(10), marginTop: ws(6) },
  tile: {
    width: ws(115.33),
    height: ws(35.33),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: ws(10),
  },
  value: { minWidth: ws(40), textAlign: 'right' },
});
