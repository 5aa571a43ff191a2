import { useFocusEffect } from '@react-navigation/native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { UserAvatarsWrapper } from '@/components/role/UserAvatarsWrapper';
import { loadUserAvatars } from '@/data/account/roles';

import { MyAvatars } from './MyAvatars';

const reload = () => void loadUserAvatars();

export function MyAvatarScreen() {
  // Also on the way back from binding a role.
  useFocusEffect(reload);
  return (
    <UserAvatarsWrapper HeaderBar={<HeaderBar title="我的角色" />}>
      <MyAvatars />
    </UserAvatarsWrapper>
  );
}
