import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { CommentOperate } from '@/components/comments/CommentOperate';
import { CommentReply } from '@/components/comments/CommentReply';
import {
  CommentsSectionList,
  type CommentsSectionListHandle,
} from '@/components/comments/CommentsSectionList';
import { useCommentsListTab } from '@/components/comments/useCommentsListTab';
import { useReplyListTab } from '@/components/comments/useReplyListTab';
import { Empty } from '@/components/Empty';
import { LinkShareModal } from '@/components/LinkShareModal';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { SORT_TABS_INDEX } from '@/core/enums/content';
import { asTargetComment } from '@/data/comments/targetComment';

import { DetailHeader } from './DetailHeader';
import { inviteShare } from './inviteShare';
import { ListType, TabBar } from './TabBar';
import { THeader } from './THeader';
import { useLoadBestItems } from './useBestComment';
import { useNewsDetail, type PostPlace } from './useNewsDetail';

interface Params extends PostPlace {
  id?: string;
  showComment?: boolean;
  targetComment?: unknown;
}

/** How long the list has to lay itself out before it is scrolled. */
const LAYOUT_TIME = 50;

export function NewsDetail() {
  const { id: given, showComment, ...params } = (useRoute().params ?? {}) as Params;
  const id = String(given ?? '');
  const targetComment = asTargetComment(params.targetComment);
  const { detail, status, reload } = useNewsDetail(id, params);
  useLoadBestItems();

  const [listType, setListType] = useState(ListType.COMMENTS);
  const [sortType, setSortType] = useState(SORT_TABS_INDEX.LASTEST);
  const comments = useCommentsListTab({ id, sortType, from: 'newDetail', targetComment });
  const reposts = useReplyListTab({ id }, 'newsDetailScreen');

  const scrollY = useSharedValue(0);
  const list = useRef<CommentsSectionListHandle>(null);
  const scrollToComments = () => list.current?.scrollToComments();
  const opensAtComments = !!showComment || !!targetComment;
  const scrollSoon = () => {
    if (opensAtComments) setTimeout(scrollToComments, LAYOUT_TIME);
  };
  const isLoaded = status !== 'loading' && !comments.commentState.isPending;
  useEffect(() => {
    if (!opensAtComments || !isLoaded) return;
    const timer = setTimeout(() => list.current?.scrollToComments(), LAYOUT_TIME);
    return () => clearTimeout(timer);
  }, [opensAtComments, isLoaded]);

  const [isInviting, setIsInviting] = useState(false);

  const frame = {
    ref: list,
    scrollY,
    onLayout: scrollSoon,
    header: <THeader detail={detail} status={status} onRetry={reload} />,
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
      <DetailHeader detail={detail} scrollY={scrollY} onInvite={() => setIsInviting(true)} />
      <View style={flex1}>
        {!id && <Empty description="文章不存在" />}
        {!!id &&
          (listType === ListType.COMMENTS ? (
            <CommentsSectionList {...frame} {...comments} sections={comments.commentSections} />
          ) : (
            <CommentsSectionList {...frame} {...reposts} sections={reposts.relySections} />
          ))}
      </View>
      <CommentReply id={id} onScrollToComment={scrollToComments} />
      <CommentOperate from="newDetail" />
      {detail && (
        <LinkShareModal
          isOpen={isInviting}
          onClose={() => setIsInviting(false)}
          shareConfig={inviteShare(detail)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
