import { ScrollView } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { NoRoleNotice } from '@/components/role/NoRoleNotice';
import { UserAvatarsWrapper } from '@/components/role/UserAvatarsWrapper';
import { NotLogin } from '@/components/status/NotLogin';
import { Status } from '@/components/status/Status';
import { useSession } from '@/data/account/sessionState';
import { useGuest } from '@/hooks/useGuest';

/** In place of a screen that has nothing to show: asks a guest to log in, and anybody else to bind a role. */
export function AccountPrompt() {
  const { isGuest } = useGuest();
  const { isLoadingRoles } = useSession();
  return (
    <>
      <HeaderBar />
      {isGuest ? (
        <NotLogin desc="请先登录" />
      ) : (
        <UserAvatarsWrapper>
          {isLoadingRoles ? (
            <Status type="loading" description="加载中" />
          ) : (
            <ScrollView>
              <NoRoleNotice showTip />
            </ScrollView>
          )}
        </UserAvatarsWrapper>
      )}
    </>
  );
}
