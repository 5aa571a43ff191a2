import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCollapsedHeaderHeight } from '@/components/header/PinnedHeaderBar';
import { NoRole } from '@/components/role/NoRole';
import { D_TAB_BAR_HEIGHT, DTabBar } from '@/components/TabView/DTabBar';
import { Tabs } from '@/components/TabView/Tabs';
import { styleConfig } from '@/components/theme/styleConfig';
import { useSession } from '@/data/account/sessionState';
import { RoleIdContext, type ViewedRole } from '@/data/records/RoleIdContext';

import { Busy } from '../shared/NotLoaded';
import { AchievementTab } from './achievement/AchievementTab';
import { CollectionTab } from './collection/CollectionTab';
import { RoleTab } from './role/RoleTab';
import { SCORE_HEADER_HEIGHT, TabNames } from './tabNames';

const CONTENTS = { role: RoleTab, achievement: AchievementTab, collection: CollectionTab };

interface ScoreTabsProps {
  role: ViewedRole;
  /** Fills the collapsing header; the part under the bar is `SCORE_HEADER_HEIGHT` high. */
  header: ReactNode;
  initialTab?: string;
  onTabChange?: (name: string) => void;
}

/** The three tabs of one role's records, the player's own or somebody else's. */
export function ScoreTabs({ role, header, initialTab, onTabChange }: ScoreTabsProps) {
  const minH = useCollapsedHeaderHeight();
  const height = minH + SCORE_HEADER_HEIGHT;
  return (
    <RoleIdContext value={role}>
      <Tabs.Container
        lazy
        initialTabName={initialTab}
        headerHeight={height}
        minHeaderHeight={minH}
        tabBarHeight={D_TAB_BAR_HEIGHT}
        containerStyle={styles.page}
        renderHeader={() => (
          <View style={[styles.header, { height, paddingTop: minH }]}>{header}</View>
        )}
        renderTabBar={(bar) => <DTabBar {...bar} />}
        onIndexChange={(index) => onTabChange?.(TabNames[index].name)}
      >
        {TabNames.map(({ name, key }) => {
          const Content = CONTENTS[key];
          // The battle records keep their chosen kind when the role changes.
          const state = key === 'achievement' ? key : role.roleId;
          return (
            <Tabs.Tab key={key} name={name}>
              {role.roleId ? <Content key={state} /> : <WithoutRole isOwn={role.type === 'my'} />}
            </Tabs.Tab>
          );
        })}
      </Tabs.Container>
    </RoleIdContext>
  );
}

function WithoutRole({ isOwn }: { isOwn: boolean }) {
  const { isLoadingRoles } = useSession();
  if (!isOwn || !isLoadingRoles) return <NoRole showTip={isOwn} />;
  return (
    <Tabs.ScrollView>
      <Busy />
    </Tabs.ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: styleConfig.background.$defaultColor },
  header: { overflow: 'hidden' },
});
