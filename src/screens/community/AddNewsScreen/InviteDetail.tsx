import { Keyboard, StyleSheet, View } from 'react-native';

import { ExchangeIcon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import { ws } from '@/core/scale';
import { useInviteCode } from '@/data/specialTopics/useInviteCode';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useAppDispatch } from '@/store/hooks';
import { showModal } from '@/store/slices/modal';
import { playModes, playTimeOptions } from '@/store/slices/newsCreate';

import { OptionItem } from './OptionItem';

/** Who invites, and when and how they play. */
export function InviteDetail() {
  const dispatch = useAppDispatch();
  const currentRole = useCurrentRole('communityCreate');
  useInviteCode(currentRole);

  const changeRole = () => {
    Keyboard.dismiss();
    dispatch(showModal({ modalName: 'ChangeAccount', payload: { form: 'communityCreate' } }));
  };

  return (
    <View style={styles.form}>
      <View style={styles.row}>
        <Text>发帖角色:</Text>
        <Touchable onPress={changeRole} style={styles.role}>
          <Avatar size={ws(33)} source={{ uri: currentRole?.feature || defaultHeaderUrl }} />
          <Text numberOfLines={1} style={styles.name}>
            {currentRole?.name ?? '暂无角色'}
          </Text>
          <ExchangeIcon size={ws(16)} color="#A69873" />
          <Text style={styles.change}>切换角色</Text>
        </Touchable>
      </View>
      <View style={styles.row}>
        <Text>常玩时段:</Text>
        <View style={[styles.options, styles.spread]}>
          {playTimeOptions.map((item) => (
            <OptionItem key={item} item={item} propertyKey="playTime" />
          ))}
        </View>
      </View>
      <View style={styles.row}>
        <Text>常玩模式:</Text>
        <View style={styles.options}>
          {playModes.map((item) => (
            <OptionItem key={item} item={item} propertyKey="playMode" />
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: ws(15) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ws(10) },
  role: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(6),
    height: ws(41),
    paddingHorizontal: ws(8),
    borderWidth: ws(0.67),
    borderColor: '#5B4E41',
    backgroundColor: '#1E1813',
  },
  name: { flex: 1, color: '#D8CAAD' },
  change: { fontSize: ws(12), color: '#A69873' },
  options: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: ws(6) },
  spread: { justifyContent: 'space-between', gap: 0 },
});
