import { UserAvatarsWrapper } from '@/components/role/UserAvatarsWrapper';
import { NotLogin } from '@/components/status/NotLogin';
import { userActionReport } from '@/core/report';
import type { ViewedRole } from '@/data/records/RoleIdContext';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useGuest } from '@/hooks/useGuest';
import { useKeptText } from '@/hooks/useKeptText';

import { Header } from './Header';
import { ScoreTabs } from './ScoreTabs';

const reportTab = (from: string) =>
  void userActionReport({ op_type: 'scoreTabView', params: { from } });

/** The records of the player's current role. */
export function ScoreScreen() {
  const { isGuest } = useGuest();
  const [tab, setTab] = useKeptText('tab of scoreScreen');
  const currentRole = useCurrentRole('score');
  const role: ViewedRole = {
    type: 'my',
    roleId: currentRole?.uid,
    gender: currentRole?.gender,
    career: currentRole?.careerId,
  };
  return (
    <UserAvatarsWrapper>
      {isGuest ? (
        <NotLogin />
      ) : (
        <ScoreTabs
          role={role}
          header={<Header />}
          initialTab={tab}
          onTabChange={(name) => {
            setTab(name);
            reportTab(name);
          }}
        />
      )}
    </UserAvatarsWrapper>
  );
}
