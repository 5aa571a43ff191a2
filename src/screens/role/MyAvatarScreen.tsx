import { useFocusEffect } from '@react-navigation/native';

import { ErrorBoundary } from '@/components/ErrorBoundary';
import { HeaderBar } from '@/components/HeaderBar';
import { UserAvatarsWrapper } from '@/components/UserAvatarsWrapper';
import { loadUserAvatars } from '@/data/account/roles';

import { MyAvatars } from './avatars/MyAvatars';

const reload = () => void loadUserAvatars();

export function MyAvatarScreen() {
  // Also on the way back from binding a role.
  useFocusEffect(reload);
  return (
    <ErrorBoundary>
      <UserAvatarsWrapper HeaderBar={<HeaderBar title="我的角色" />}>
        <MyAvatars />
      </UserAvatarsWrapper>
    </ErrorBoundary>
  );
}
