import { StyleSheet, View } from 'react-native';

import type { ArticleItemProps } from '@/components/article/articleItem.types';
import { ArticlePicture } from '@/components/article/ArticlePicture';
import { ArticleTitle } from '@/components/article/ArticleTitle';
import { ArticleShowType } from '@/components/article/getArticleShowType';
import { ListItemFooter } from '@/components/article/ListItemFooter';
import { Touchable } from '@/components/Touchable';
import { MEDIA_TYPE } from '@/core/enums/content';
import { ws } from '@/core/scale';

const LARGE_PIXELS = 1017;
const ROW_PIXELS = 324;

/** Title over one large picture or a row of small ones. */
export function VerticalItem({
  item,
  showType,
  keyword,
  isShowTag,
  showCloseIcon,
  onItemClick,
  onLongPress,
  notifyStyle,
}: ArticleItemProps) {
  const pictures = (item.media_url ?? []).filter(({ url }) => url);
  const isVideo = item.media_type === MEDIA_TYPE.VIDEO;
  return (
    <View>
      <Touchable role="article" onPress={() => onItemClick?.()} onLongPress={() => onLongPress?.()}>
        <ArticleTitle item={item} keyword={keyword} />
        {showType === ArticleShowType.LARGE_IMAGE ? (
          <ArticlePicture
            media={item.media_url?.[0]}
            url={isVideo ? (item.media_url?.[0]?.extra?.videoCover ?? '') : undefined}
            pixels={LARGE_PIXELS}
            isVideo={isVideo}
            style={styles.large}
          />
        ) : (
          <View style={[styles.row, !pictures.length && styles.noRow]}>
            {pictures.map((media, place) => (
              <ArticlePicture
                // Two entries may show the same picture.
                key={place}
                media={media}
                pixels={ROW_PIXELS}
                style={[styles.small, notifyStyle?.multiImageStyle]}
              />
            ))}
          </View>
        )}
      </Touchable>
      <ListItemFooter item={item} isShowTag={isShowTag} showCloseIcon={showCloseIcon} />
    </View>
  );
}

const styles = StyleSheet.create({
  large: { width: '100%', height: ws(165), marginVertical: ws(8) },
  row: { flexDirection: 'row', gap: ws(5), marginVertical: ws(10) },
  noRow: { marginVertical: ws(4) },
  small: { flexGrow: 1, flexShrink: 1, flexBasis: ws(108), height: ws(70) },
});
