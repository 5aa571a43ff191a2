import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { HeaderBar } from '@/components/header/HeaderBar';
import { PagedList } from '@/components/list/PagedList';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import type { NotifyItem } from '@/core/records/notify';
import type { DNotifyType } from '@/data/notify/types';
import { useNotifyList } from '@/data/notify/useNotifyList';
import { useAppDispatch } from '@/store/hooks';
import { setUnReadNotifyCountInfo } from '@/store/slices/notify';

import { FollowerItem } from './rows/FollowerItem';
import { ListItem } from './rows/ListItem';

/** Somebody who followed several times keeps the newest row. */
function onePerFollower(items: NotifyItem[]) {
  const seen = new Set<string>();
  return items.filter(({ user }) => !!user && !seen.has(user.aid) && seen.add(user.aid));
}

/** A group's notifications; having loaded them counts as having read them. */
function useNotifyInfiniteQueryCommon({ type }: { type: DNotifyType }) {
  const dispatch = useAppDispatch();
  const query = useNotifyList({ type });
  const { dataUpdatedAt, rows } = query;
  useEffect(() => {
    if (dataUpdatedAt) dispatch(setUnReadNotifyCountInfo({ [type]: 0 }));
  }, [dataUpdatedAt, dispatch, type]);
  return { query, list: type === 'follow' ? onePerFollower(rows) : rows };
}

const Separator = () => <Divider style={styles.divider} />;

function NotifyList({ type, title }: { type: DNotifyType; title: string }) {
  const { query, list } = useNotifyInfiniteQueryCommon({ type });
  return (
    <View style={flex1}>
      <HeaderBar title={title} />
      <PagedList
        query={query}
        data={list}
        emptyText="您还没有收到消息哦"
        keyExtractor={({ notify_id }) => String(notify_id)}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) =>
          type === 'follow' ? (
            <FollowerItem user={item.user!} />
          ) : (
            <ListItem group={type} item={item} />
          )
        }
      />
    </View>
  );
}

export const NotifyCommentScreen = () => <NotifyList type="comment" title="评论转发" />;
export const NotifyLikeScreen = () => <NotifyList type="like" title="收到的赞" />;
export const NotifyFollowScreen = () => <NotifyList type="follow" title="新增关注" />;
export const NotifyBdScreen = () => <NotifyList type="bd" title="配装热度" />;

const styles = StyleSheet.create({
  divider: { marginHorizontal: styleConfig.$appPaddingX },
});
