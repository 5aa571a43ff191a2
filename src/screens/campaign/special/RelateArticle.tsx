import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArticleItem } from '@/components/article/ArticleItem';
import { getArticleShowType } from '@/components/article/getArticleShowType';
import { DHeading } from '@/components/decor/DHeading';
import { Divider } from '@/components/decor/Divider';
import { ArrowRightIcon } from '@/components/icons/arrows';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { listOf } from '@/core/listOf';
import { ws } from '@/core/scale';
import { useColumnInfo } from '@/data/specialTopics/queries';
import { usePush } from '@/hooks/usePush';

const SHOWN = 3;

/** The newest articles of an event's column; `title` is the event's name. */
export function RelateArticle({ tagId, title }: { tagId: string; title?: string }) {
  const push = usePush();
  const articles = listOf(useColumnInfo('information', tagId).data?.data);
  if (!articles.length) return null;
  return (
    <>
      <Divider />
      <View style={styles.head}>
        <DHeading>相关资讯</DHeading>
        {articles.length > SHOWN && (
          <Touchable
            accessibilityRole="link"
            hitSlop={ws(12)}
            onPress={() => push('specialArticleScreen', { column: tagId, title })}
            style={styles.more}
          >
            <Text.Secondary size={12}>更多</Text.Secondary>
            <ArrowRightIcon size={ws(14)} color={styleConfig.text.color.$secondary} />
          </Touchable>
        )}
      </View>
      {articles.slice(0, SHOWN).map((article, index) => (
        <Fragment key={article.message_id}>
          {index > 0 && <Divider />}
          <ArticleItem
            isShowTag
            showCloseIcon={false}
            item={article}
            index={index}
            showType={getArticleShowType(article)}
            onItemClick={() => push('articleDetailScreen', { id: article.message_id })}
          />
        </Fragment>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: ws(14),
    marginHorizontal: styleConfig.$appPaddingX,
  },
  more: { flexDirection: 'row', alignItems: 'center', gap: ws(2) },
});
