import { StyleSheet } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { TeamCard } from '@/components/post/TeamCard';
import { Text } from '@/components/Text';
import { ActType } from '@/core/enums/actType';
import { ws } from '@/core/scale';
import { useAppSelector } from '@/store/hooks';
import { getActInfo } from '@/store/slices/newsCreate';
import { getUserInfo } from '@/store/slices/user';

/** The card of the team that a post for a new server will carry. */
export function NewServerTeamEntry() {
  const { actType } = useAppSelector(getActInfo);
  const user = useAppSelector(getUserInfo);
  if (actType !== ActType.NEW_SERVER_ORDER) return null;
  return (
    <>
      <Divider style={styles.divider} />
      <Text style={styles.title}>当前队伍信息</Text>
      <TeamCard
        me
        myName={user?.nickname ?? ''}
        myAvatarUrl={user?.headurl ?? ''}
        style={styles.card}
      />
    </>
  );
}

const styles = StyleSheet.create({
  divider: { marginVertical: ws(15) },
  title: { fontSize: ws(16), color: '#F4B66E' },
  card: { marginTop: ws(15), marginHorizontal: 0 },
});
