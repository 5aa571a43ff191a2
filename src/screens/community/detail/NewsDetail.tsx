import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import {
  CommentsSectionList,
  type CommentsSectionListHandle,
} from '@/components/comments/CommentsSectionList';
import { CommentReply } from '@/components/comments/CommentReply';
import { useCommentsListTab } from '@/components/comments/useCommentsListTab';
import { useReplyListTab } from '@/components/comments/useReplyListTab';
import { HeaderBar } from '@/components/HeaderBar';
import { styleConfig } from '@/components/theme/styleConfig';
import { SORT_TABS_INDEX } from '@/core/enums/content';
import { asTargetComment } from '@/data/comments/targetComment';

import { ListType, TabBar } from './TabBar';
import { THeader } from './THeader';
import { useNewsDetail, type PostPlace } from './useNewsDetail';

interface Params extends PostPlace {
  id?: string;
  showComment?: boolean;
  targetComment?: unknown;
}

export function NewsDetail() {
  const { id: given, targetComment: givenTarget, ...params } = (useRoute().params ?? {}) as Params;
  const id = String(given ?? '');
  const targetComment = asTargetComment(givenTarget);
  const { detail } = useNewsDetail(id, params);
  const [listType, setListType] = useState(ListType.COMMENTS);
  const [sortType, setSortType] = useState(SORT_TABS_INDEX.LASTEST);
  const list = useRef<CommentsSectionListHandle>(null);
  const scrollY = useSharedValue(0);

  const comments = useCommentsListTab({ id, sortType, from: 'newDetail', targetComment });
  const reposts = useReplyListTab({ id }, 'newsDetailScreen');
  const frame = {
    ref: list,
    scrollY,
    header: detail ? <THeader detail={detail} /> : <View />,
    sectionHeader: (
      <TabBar
        detail={detail}
        listType={listType}
        onChangeListType={setListType}
        sortType={sortType}
        onChangeSortType={setSortType}
      />
    ),
  };

  return (
    <View style={styles.screen}>
      <HeaderBar />
      {listType === ListType.COMMENTS ? (
        <CommentsSectionList {...frame} {...comments} sections={comments.commentSections} />
      ) : (
        <CommentsSectionList {...frame} {...reposts} sections={reposts.relySections} />
      )}
      <CommentReply id={id} onScrollToComment={() => list.current?.scrollToComments()} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
