import { StyleSheet, View } from 'react-native';

import { DButton } from '@/components/DButton/DButton';
import { Divider } from '@/components/decor/Divider';
import { BusyRing } from '@/components/icons/BusyRing';
import { LinkShareModal } from '@/components/share/LinkShareModal';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { CATEGORY, MEDIA_TYPE } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { postShare } from '@/data/share/postShare';
import { useGuest } from '@/hooks/useGuest';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppDispatch } from '@/store/hooks';
import { clearModalConfig, getModalConfig, useRepostNews } from '@/store/slices/modal';
import { store } from '@/store/store';

import { usePostTimeline } from '../usePostTimeline';
import { RepostQuote } from './RepostQuote';

/** Reposts a post at once, with a text, or as a link to other apps. */
export function RepostNews() {
  const post = useRepostNews();
  return post ? <Repost post={post} /> : null;
}

const TEXT = '转发动态';

const Rule = () => <Divider type="solid" height={ws(0.33)} backgroundColor="#927C55" />;

function Repost({ post }: { post: TimelineItem }) {
  const dispatch = useAppDispatch();
  const navigation = useRootNavigation();
  const { loginPressIntercept } = useGuest();
  const { createTimeLine, loading } = usePostTimeline();
  const share = postShare(post);
  const close = () => void dispatch(clearModalConfig());

  const repostNow = async () => {
    const opened = getModalConfig(store.getState());
    try {
      await createTimeLine({
        content: TEXT,
        replyedTimeline: post,
        topics: [],
        isSyncToComment: false,
        medias: [],
        newsType: MEDIA_TYPE.WORD,
        category: CATEGORY.NEWS,
      });
    } catch {
      // The text was blocked, and the player has already been told.
      return;
    }
    // The player may have closed this sheet and opened another.
    if (getModalConfig(store.getState()) === opened) close();
  };
  const write = () => {
    navigation.navigate('addNewsScreen', { newsItem: post });
    close();
  };

  return (
    <LinkShareModal
      isOpen
      onClose={close}
      shareConfig={share}
      contentChildren={
        <>
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.heading}>
              {TEXT}
            </Text>
            <View style={styles.now}>
              {loading && <BusyRing size={ws(18)} />}
              <DButton
                disabled={loading}
                hitSlop={10}
                wrapperStyle={styles.button}
                _text={{ style: styles.buttonLabel }}
                onPress={() => loginPressIntercept(repostNow)}
              >
                {loading ? '发布中' : '立即转发'}
              </DButton>
            </View>
          </View>
          <Rule />
          <Touchable onPress={write}>
            <Text style={styles.line}>
              <Text style={styles.mark}>|</Text>
              {TEXT}
            </Text>
            <RepostQuote {...share} />
          </Touchable>
          <Rule />
        </>
      }
    />
  );
}

const { $black } = styleConfig.text.color;

const styles = StyleSheet.create({
  head: { height: ws(32), alignItems: 'center', justifyContent: 'center', marginBottom: ws(8) },
  heading: { fontSize: ws(18), color: $black },
  now: { position: 'absolute', right: 0, flexDirection: 'row', alignItems: 'center', gap: ws(6) },
  button: { width: ws(76), height: ws(26) },
  buttonLabel: { fontSize: ws(13) },
  line: { paddingVertical: ws(12), fontSize: ws(16), color: $black },
  mark: { fontSize: ws(16), letterSpacing: ws(4), color: styleConfig.text.color.$red },
});
