import { ScrollView, StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { RoleAddIcon } from '@/components/icons/placeholders';
import { NoRoleGuide } from '@/components/role/NoRoleGuide';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { BD_SORT_TYPE } from '@/core/enums/bdSortType';
import { CATEGORY } from '@/core/enums/content';
import { ws } from '@/core/scale';
import { useTimelineByColumn } from '@/data/builds/queries';
import { useScoreRole } from '@/hooks/useScoreRole';

import { BuildList } from './BuildList';

/** The hot builds of the career of the player's role. */
export function BDSmartRecommendScreen() {
  const careerId = useScoreRole().currentRole?.careerId || undefined;
  const feed = useTimelineByColumn(careerId, CATEGORY.BD, BD_SORT_TYPE.HOT);
  return (
    <View style={flex1}>
      <HeaderBar title="智能匹配" />
      {careerId ? (
        <BuildList key={careerId} feed={feed} />
      ) : (
        <ScrollView contentContainerStyle={styles.noRole}>
          <RoleAddIcon size={ws(80)} color={styleConfig.text.color.$label} />
          <Text.Label style={styles.text}>暂无角色信息</Text.Label>
          <NoRoleGuide />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  noRole: {
    alignItems: 'center',
    paddingVertical: ws(92),
    paddingHorizontal: styleConfig.$appPaddingX,
  },
  text: { marginTop: ws(8), marginBottom: ws(24) },
});
