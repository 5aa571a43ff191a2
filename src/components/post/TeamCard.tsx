import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { PatternCard } from '@/components/post/PatternCard';
import { Text } from '@/components/Text';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { TEAM_MEMBER_FRAME_URL, TEAM_OPEN_PLACE_URL } from '@/core/settings';

interface PlaceProps {
  picture: string;
  label: string;
  children?: ReactNode;
}

function Place({ picture, label, children }: PlaceProps) {
  return (
    <>
      <View style={styles.frame}>
        {children}
        <DFastImage source={{ uri: picture }} resizeMode="contain" style={styles.picture} />
      </View>
      <Text numberOfLines={1} ellipsizeMode="tail" style={styles.label}>
        {label}
      </Text>
    </>
  );
}

const reportJoin = () =>
  void userActionReport({ op_type: 'gameSpeicalNewServer', params: { type: 'btnJoin' } });

interface TeamCardProps {
  myAvatarUrl: string;
  myName: string;
  /** The player's own team, while they write about it. */
  me?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A team for a new server that looks for three more. */
export const TeamCard = memo(function TeamCard({ myAvatarUrl, myName, me, style }: TeamCardProps) {
  const open = <Place picture={me ? TEAM_MEMBER_FRAME_URL : TEAM_OPEN_PLACE_URL} label="待加入" />;
  return (
    <PatternCard title="当前成员：1/4" style={style}>
      <View style={styles.row}>
        <View style={styles.place}>
          <Place picture={TEAM_MEMBER_FRAME_URL} label={myName}>
            <DFastImage source={{ uri: myAvatarUrl }} resizeMode="cover" style={styles.avatar} />
          </Place>
        </View>
        <Pressable style={styles.place} onPress={reportJoin}>
          {open}
        </Pressable>
        <View style={styles.place}>{open}</View>
        <View style={styles.place}>{open}</View>
      </View>
    </PatternCard>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  place: { flex: 1, alignItems: 'center' },
  frame: { width: ws(50), height: ws(50), alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', top: 0, left: 0, width: ws(50), height: ws(50) },
  avatar: { width: ws(42), height: ws(42), borderRadius: ws(21) },
  label: { marginTop: ws(4), maxWidth: '100%', fontSize: ws(11), lineHeight: ws(15) },
});
