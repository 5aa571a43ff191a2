import { View } from 'react-native';

import { ArticleList } from '@/components/article/ArticleList';
import { HeaderBar } from '@/components/header/HeaderBar';
import { flex1 } from '@/components/theme/atoms';
import { useRouteParams } from '@/hooks/useRouteParams';

/** All articles of an event. */
export function SpecialArticleScreen() {
  const { column, title = '' } = useRouteParams<'specialArticleScreen'>();
  return (
    <View style={flex1}>
      <HeaderBar title={`${title}专题页资讯`} />
      <ArticleList id={column} />
    </View>
  );
}
