import { NoRoleNotice } from '@/components/role/NoRoleNotice';
import { Tabs } from '@/components/TabView/Tabs';

/** A page of collapsible tabs for a player without a role. */
export function NoRole({ showTip }: { showTip?: boolean }) {
  return (
    <Tabs.ScrollView>
      <NoRoleNotice showTip={showTip} />
    </Tabs.ScrollView>
  );
}
