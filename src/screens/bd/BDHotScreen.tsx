import { View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { flex1 } from '@/components/theme/atoms';
import { useHotBuilds } from '@/data/builds/hotLists';
import { useRouteParams } from '@/hooks/useRouteParams';

import { BuildList } from './BuildList';
import { RankBdItem } from './rank/RankBdItem';

/** The builds that use a ranked item the most. */
export function BDHotScreen() {
  const { column, id } = useRouteParams<'bdHotScreen'>();
  const hot = useHotBuilds(column, id);
  return (
    <View style={flex1}>
      <HeaderBar title="热门配装" />
      <BuildList
        pullsQuietly
        feed={{ ...hot, posts: hot.data ?? [] }}
        renderCard={(item, index) => (
          <RankBdItem item={item} index={index} rankScore={item.config_server?.rank_score ?? 0} />
        )}
      />
    </View>
  );
}
