import { Keyboard, StyleSheet } from 'react-native';

import { PagedList, type PagedListProps } from '@/components/list/PagedList';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

/** A whole table, filtered on the phone. Its rows bring the gap above them. */
export function EncyclopediaList<Item>(props: PagedListProps<Item>) {
  return (
    <PagedList
      loadingText="加载中"
      emptyText="没有找到相关信息，请尝试其他筛选条件"
      endText="无更多数据"
      footerStyle={styles.footer}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      onTouchStart={Keyboard.dismiss}
      reuseRows
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: styleConfig.$appPaddingX },
  footer: { height: ws(66) },
});
