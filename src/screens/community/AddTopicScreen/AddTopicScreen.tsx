import { StyleSheet, View } from 'react-native';

import { TopicIcon } from '@/components/icons/marks';
import { List } from '@/components/list/List';
import { FeedFooter } from '@/components/post/FeedFooter';
import { SearchHeader } from '@/components/search/SearchHeader';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useNavigationGoBack } from '@/hooks/useNavigationGoBack';

import { TopicItem } from './TopicItem';
import { useChooseTopic } from './useChooseTopic';
import { useTopicList } from './useTopicList';

const COLOR = '#715E48';

/** Finds a topic for the post that is being written, or makes a new one. */
export function AddTopicScreen() {
  const { navigationGoBack } = useNavigationGoBack();
  const { choose, chosen } = useChooseTopic();
  const { text, setText, topics, feed, isRefreshing, loadMore } = useTopicList();

  return (
    <View style={styles.screen}>
      <SearchHeader
        value={text}
        setValue={setText}
        showReturn={false}
        placeholder="搜索话题"
        placeholderTextColor={COLOR}
        icon={<TopicIcon size={ws(21)} color={COLOR} />}
        right={
          <Touchable
            hitSlop={12}
            onPress={() => navigationGoBack('addNewsScreen')}
            style={styles.cancel}
          >
            <Text textSize="l">取消</Text>
          </Touchable>
        }
      />
      <List
        data={topics}
        keyExtractor={({ name }) => name || '-'}
        renderItem={({ item, index }) => (
          <TopicItem
            data={item}
            isLast={index === topics.length - 1}
            isBusy={item.name === chosen}
            onPress={() => void choose(item)}
          />
        )}
        extraData={chosen}
        keyboardShouldPersistTaps="handled"
        onEndReached={loadMore}
        refreshing={isRefreshing}
        onRefresh={() => void feed.refetch()}
        ListFooterComponent={<FeedFooter feed={feed} emptyText="暂无热门话题" />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  cancel: { marginLeft: ws(14) },
});
