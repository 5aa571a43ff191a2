import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MoreDotIcon } from '@/components/icons/marks';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { CATEGORY } from '@/core/enums/content';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { favouritesOf, formatContentInfo, readExtra } from '@/data/builds/content';
import { toSharePayload } from '@/data/builds/operateBuild';
import { useBuildInfo } from '@/data/builds/useBuildInfo';
import { asTargetComment } from '@/data/comments/targetComment';
import { fetchViewedPost, useOpenPost } from '@/data/timeline/useOpenPost';
import { useRouteParams } from '@/hooks/useRouteParams';
import { useAppDispatch } from '@/store/hooks';
import { showModal } from '@/store/slices/modal';

import { PostPage } from '../detail/PostPage';
import { ShareButton } from '../detail/ShareButton';
import { Content } from './Content';
import { SaveModal } from './SaveModal';

const NOT_LOADED = '配装数据获取不到';

export function BDDetailScreen() {
  const { id: given, isTop, showComment, ...params } = useRouteParams<'bdDetailScreen'>();
  const id = String(given ?? '');
  const dispatch = useAppDispatch();
  const held = useOpenPost(id, () => fetchViewedPost(id, CATEGORY.BD));
  const { post } = held;
  const { buildid, career, contentInfo } = post ? readExtra(post) : {};
  const build = useBuildInfo({ buildid, messageId: post?.message_id });
  const [isSaveOpen, setIsSaveOpen] = useState(false);

  const share = () => {
    if (!post || !build.data) return showToast(NOT_LOADED);
    dispatch(showModal({ modalName: 'ShareBD', payload: toSharePayload(post, build.data) }));
  };

  const showMore = () => {
    if (!post || !build.data) return showToast(NOT_LOADED);
    const showContent = formatContentInfo(contentInfo).title || '-';
    const timeline = { ...post, showContent, topics: [] };
    dispatch(showModal({ modalName: 'ShieldTimeline', payload: { timeline } }));
  };

  return (
    <>
      <PostPage
        kind="bdDetail"
        id={id}
        held={held}
        title="配装详情"
        headerRight={
          <View style={styles.buttons}>
            <ShareButton onPress={share} />
            <Touchable
              accessibilityLabel="更多"
              hitSlop={{ top: 12, bottom: 12, left: 7, right: 12 }}
              onPress={showMore}
            >
              <MoreDotIcon size={ws(20)} color={styleConfig.tabBar.$defaultColor} />
            </Touchable>
          </View>
        }
        content={
          post && (
            <Content
              post={post}
              isTop={isTop === true}
              buildInfo={build.data}
              isBuildLoading={build.isLoading}
              hasBuildFailed={build.isError}
              onRetry={build.refetch}
            />
          )
        }
        isContentLoading={build.isLoading}
        showComment={showComment}
        targetComment={asTargetComment(params.targetComment)}
        favoriteNum={post ? favouritesOf(post) : 0}
        onSave={() => setIsSaveOpen(true)}
      />
      <SaveModal
        isOpen={isSaveOpen}
        onClose={() => setIsSaveOpen(false)}
        buildid={buildid}
        career={career}
      />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: ws(14) },
});
