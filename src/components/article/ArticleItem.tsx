import { StyleSheet, View } from 'react-native';

import type { ArticleItemProps } from '@/components/article/articleItem.types';
import { ArticleShowType } from '@/components/article/getArticleShowType';
import { HorizontalItem } from '@/components/article/HorizontalItem';
import { VerticalItem } from '@/components/article/VerticalItem';
import { Divider } from '@/components/decor/Divider';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

export function ArticleItem({ showDivider, ...card }: ArticleItemProps) {
  const { showType } = card;
  const isHorizontal =
    showType === ArticleShowType.TEXT || showType === ArticleShowType.SINGLE_IMAGE;
  return (
    <View testID="article" style={styles.box}>
      {showDivider && <Divider style={styles.divider} />}
      {isHorizontal ? <HorizontalItem {...card} /> : <VerticalItem {...card} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: styleConfig.$appPaddingX, paddingVertical: ws(12) },
  divider: { marginBottom: ws(12) },
});
