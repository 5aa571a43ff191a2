import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { styleConfig } from '@/components/theme/styleConfig';
import { CATEGORY } from '@/core/enums/content';
import type { RankExtra } from '@/core/records/builds';
import { ws } from '@/core/scale';
import { showToast } from '@/core/toast';
import { favouritesOf, readExtra } from '@/data/builds/content';
import { asTargetComment } from '@/data/comments/targetComment';
import { fetchViewedPost, useOpenPost } from '@/data/timeline/useOpenPost';
import { useRouteParams } from '@/hooks/useRouteParams';
import { useAppDispatch } from '@/store/hooks';
import { showModal } from '@/store/slices/modal';

import { PostPage } from '../detail/PostPage';
import { ShareButton } from '../detail/ShareButton';
import { MijiCard } from './MijiCard';
import { SaveModal } from './SaveModal';

export function MijiDetailScreen() {
  const params = useRouteParams<'mijiDetailScreen'>();
  const id = String(params.id ?? '');
  const dispatch = useAppDispatch();
  const held = useOpenPost(id, () => fetchViewedPost(id, CATEGORY.ARTICLE));
  const { post } = held;
  const set = post ? readExtra<RankExtra>(post).bdLogInfo : undefined;
  const [isSaveOpen, setIsSaveOpen] = useState(false);

  const share = () => {
    if (post) dispatch(showModal({ modalName: 'ShareMiji', payload: { detail: post } }));
    else showToast('秘技数据获取异常');
  };

  return (
    <>
      <PostPage
        kind="mijiDetail"
        id={id}
        held={held}
        title="巅峰秘技详情"
        headerRight={<ShareButton onPress={share} />}
        content={
          post && (
            <>
              {!!set && <MijiCard set={set} style={styles.card} />}
              <Divider type="shadow" style={styles.end} />
            </>
          )
        }
        favoriteNum={post ? favouritesOf(post) : 0}
        onSave={() => setIsSaveOpen(true)}
        targetComment={asTargetComment(params.targetComment)}
        style={styles.screen}
      />
      <SaveModal
        isOpen={isSaveOpen}
        onClose={() => setIsSaveOpen(false)}
        messageId={id}
        set={set}
      />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: styleConfig.background.$dark },
  card: { marginTop: ws(10), marginHorizontal: styleConfig.$appPaddingX },
  end: { marginTop: ws(24) },
});
