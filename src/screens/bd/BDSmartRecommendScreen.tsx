import { ScrollView, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { NoRoleNotice } from '@/components/role/NoRoleNotice';
import { flex1 } from '@/components/theme/atoms';
import { BD_SORT_TYPE } from '@/core/enums/bdSortType';
import { CATEGORY } from '@/core/enums/content';
import { useTimelineByColumn } from '@/data/builds/queries';
import { useCurrentRole } from '@/hooks/useCurrentRole';

import { BuildList } from './BuildList';

/** The hot builds of the career of the player's role. */
export function BDSmartRecommendScreen() {
  const careerId = useCurrentRole('score')?.careerId || undefined;
  const feed = useTimelineByColumn(careerId, CATEGORY.BD, BD_SORT_TYPE.HOT);
  return (
    <View style={flex1}>
      <HeaderBar title="智能匹配" />
      {careerId ? (
        <BuildList key={careerId} feed={feed} />
      ) : (
        <ScrollView>
          <NoRoleNotice showTip />
        </ScrollView>
      )}
    </View>
  );
}
