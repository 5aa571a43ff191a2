import { StyleSheet, View } from 'react-native';

import { ArticleItem } from '@/components/article/ArticleItem';
import { ArticleShowType, getArticleShowType } from '@/components/article/getArticleShowType';
import { DFastImage } from '@/components/DFastImage';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { safeJSONParse } from '@/core/json';
import type { TimelineItem } from '@/core/records/social';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { PLAY_NOTICE_URL } from '@/core/settings';
import {
  isMailRead,
  markMailsRead,
  MIJI_SAVE_TYPE,
  PLAY_NOTIFY_TYPE,
  type MailExtra,
} from '@/data/notify/mails';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { usePush } from '@/hooks/usePush';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import type { MailRecord } from '@/social/sdk/modules/chat/mailRecords';

import { MailCard } from './MailCard';

/** What follows the press on any mail. A failed marking leaves it unread, silently. */
function useMailOpened(mail: MailRecord) {
  const { run } = useOneAtATime();
  return (messageId?: string) => {
    if (!isMailRead(mail)) run(() => markMailsRead([mail])).catch(() => {});
    void userActionReport({ op_type: 'notifySystemItemClick', params: { messageId } });
  };
}

function ListItem({ item, extra }: { item: MailRecord; extra: MailExtra }) {
  const navigation = useRootNavigation();
  const opened = useMailOpened(item);
  const isPlayNotice = extra.type === PLAY_NOTIFY_TYPE;

  const open = () => {
    if (isPlayNotice) {
      navigation.navigate('drawerScreen', { screen: 'Main', params: { screen: 'toolScreen' } });
    } else if (extra.messageId) {
      navigation.navigate('mijiDetailScreen', { id: extra.messageId });
    }
    opened(item.mailId);
  };

  return (
    <MailCard sentAt={item.send_at} showsUnread={!isMailRead(item)} onPress={open}>
      <View style={styles.notice}>
        <Text textSize="l" numberOfLines={4} style={styles.text}>
          {isPlayNotice ? item.title : item.content}
        </Text>
        {isPlayNotice && (
          <DFastImage
            source={{ uri: PLAY_NOTICE_URL }}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
      </View>
    </MailCard>
  );
}

const isJson = (content?: string) => !!content?.startsWith('{');

function readArticle({ content }: MailRecord): TimelineItem | undefined {
  const record = isJson(content) ? safeJSONParse<TimelineItem>(content) : {};
  // Unreadable text is parsed as an empty object.
  return Object.keys(record).length ? (record as TimelineItem) : undefined;
}

/** A video takes the small frame, with its cover as the one picture. */
function toCard(article: TimelineItem) {
  const item = { ...article, comment_count: 0 };
  const showType = getArticleShowType(article);
  if (showType !== ArticleShowType.LARGE_IMAGE) return { item, showType };
  const cover = { url: article.media_url[0]?.extra?.videoCover ?? '', name: '' };
  return { item: { ...item, media_url: [cover] }, showType: ArticleShowType.SINGLE_IMAGE };
}

function ListItemArticle({ item, article }: { item: MailRecord; article: TimelineItem }) {
  const push = usePush();
  const opened = useMailOpened(item);
  const card = toCard(article);

  const open = () => {
    if (article.message_id) push('articleDetailScreen', { id: article.message_id });
    opened(article.message_id);
  };

  return (
    <MailCard
      sentAt={item.send_at}
      isTall={card.showType === ArticleShowType.MULTI_IMAGE}
      onPress={open}
    >
      <ErrorBoundary fallback={<View />}>
        <ArticleItem
          {...card}
          isShowTag
          showCloseIcon={false}
          notifyStyle={{ multiImageStyle: styles.smallPicture }}
        />
      </ErrorBoundary>
    </MailCard>
  );
}

function TextMail({ item }: { item: MailRecord }) {
  const opened = useMailOpened(item);
  return (
    <MailCard
      isText
      sentAt={item.send_at}
      showsUnread={!isMailRead(item)}
      onPress={() => opened(item.mailId)}
    >
      <Text textSize="l">{item.title || '官方消息'}</Text>
      {!!item.content && !isJson(item.content) && (
        <Text.Secondary textSize="s" style={styles.content}>
          {item.content}
        </Text.Secondary>
      )}
    </MailCard>
  );
}

export function MailItem({ item }: { item: MailRecord }) {
  const extra = item.extra ? safeJSONParse<MailExtra | null>(item.extra) : null;
  if (extra?.type === PLAY_NOTIFY_TYPE || extra?.type === MIJI_SAVE_TYPE) {
    return <ListItem item={item} extra={extra} />;
  }
  const article = readArticle(item);
  return article ? <ListItemArticle item={item} article={article} /> : <TextMail item={item} />;
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ws(8),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  text: { flex: 1, lineHeight: ws(21) },
  content: { lineHeight: ws(21) },
  picture: { width: ws(100), height: ws(80) },
  smallPicture: { height: ws(52) },
});
