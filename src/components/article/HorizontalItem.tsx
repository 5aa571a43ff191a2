import { StyleSheet, View } from 'react-native';

import type { ArticleItemProps } from '@/components/article/articleItem.types';
import { ArticlePicture } from '@/components/article/ArticlePicture';
import { ArticleTitle } from '@/components/article/ArticleTitle';
import { ListItemFooter } from '@/components/article/ListItemFooter';
import { Touchable } from '@/components/Touchable';
import { MEDIA_TYPE } from '@/core/enums/content';
import { ws } from '@/core/scale';

const PICTURE_PIXELS = 411;

/** Title and footer beside one picture. */
export function HorizontalItem({
  item,
  keyword,
  isShowTag,
  showCloseIcon,
  onItemClick,
  onLongPress,
}: ArticleItemProps) {
  return (
    <Touchable
      role="article"
      onPress={() => onItemClick?.()}
      onLongPress={() => onLongPress?.()}
      style={styles.row}
    >
      <View style={styles.texts}>
        <ArticleTitle item={item} keyword={keyword} />
        <ListItemFooter item={item} isShowTag={isShowTag} showCloseIcon={showCloseIcon} />
      </View>
      {item.media_url && (
        <ArticlePicture
          media={item.media_url[0]}
          pixels={PICTURE_PIXELS}
          isVideo={item.media_type === MEDIA_TYPE.VIDEO}
          style={styles.picture}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: ws(12) },
  texts: { flex: 1, justifyContent: 'space-between', gap: ws(12) },
  picture: { width: ws(137), height: ws(71) },
});
