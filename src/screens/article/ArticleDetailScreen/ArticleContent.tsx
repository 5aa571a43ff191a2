import { StyleSheet, View } from 'react-native';

import { articleImages } from '@/assets/articleImages';
import { authorProps } from '@/components/comments/authorProps';
import { Tag } from '@/components/decor/Tag';
import { DFastImage } from '@/components/DFastImage';
import { BadPost } from '@/components/post/BadPost';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { AuthorInfo } from '@/components/user/AuthorInfo';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';
import { readArticle } from '@/data/articles/readArticle';
import { useTagList } from '@/data/config/useTagList';
import { relationToAuthor } from '@/data/social/followed';
import { RqSocialRelation } from '@/data/social/relation';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { useAppSelector } from '@/store/hooks';
import { getTagList } from '@/store/slices/commonConfig';
import { getJuniorProtectEnabled } from '@/store/slices/runtime';

import { ArticleHtml } from './ArticleHtml';

interface ArticleContentProps {
  article: TimelineItem;
  /** A video replaces the text. */
  isVideo: boolean;
}

/** Title, author, text and columns of an article. */
export function ArticleContent({ article, isVideo }: ArticleContentProps) {
  const navigation = useRootNavigation();
  const isJunior = useAppSelector(getJuniorProtectEnabled);
  const { title, html } = readArticle(article);
  const { user, columns } = article;

  const openColumn = (tag: string) =>
    navigation.navigate('drawerScreen', {
      screen: 'Main',
      params: { screen: 'articleScreen', params: { tag } },
    });

  return (
    <View>
      {isVideo && (
        <DFastImage
          source={articleImages['article/video-title-bg'].source}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={styles.articleContainer}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <AuthorInfo
          {...authorProps(user)}
          authorName={user?.name}
          showLike={!isJunior}
          isLikedInitial={relationToAuthor(user) === RqSocialRelation.I_LIKED_HIM}
          style={styles.author}
        />
        {!isVideo && (
          <ErrorBoundary fallback={<BadPost />} resetKey={html}>
            <ArticleHtml html={html} />
          </ErrorBoundary>
        )}
        <ArticleTag contentKinds={columns ?? []} onTagPress={isJunior ? undefined : openColumn} />
      </View>
    </View>
  );
}

interface ArticleTagProps {
  /** Column ids. */
  contentKinds: string[];
  onTagPress?: (id: string) => void;
}

function ArticleTag({ contentKinds, onTagPress }: ArticleTagProps) {
  // A link can open an article before the articles tab has loaded its columns.
  useTagList();
  const tagList = useAppSelector(getTagList);
  const tags = contentKinds.flatMap(
    (id) => tagList.find(({ _id, name }) => _id === id && name) ?? [],
  );
  return (
    <View style={styles.tagContainer}>
      {tags.map(({ _id, name, color }) => (
        <Tag
          key={_id}
          label={name}
          tagColor={color}
          onPress={onTagPress && (() => onTagPress(_id))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  articleContainer: { padding: styleConfig.$appPaddingX },
  title: { fontSize: styleConfig.text.size.$xxl, lineHeight: ws(26), marginBottom: ws(26) },
  author: { marginBottom: ws(10) },
  tagContainer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: ws(10),
    marginTop: ws(10),
    marginBottom: ws(5),
  },
});
