import { useState } from 'react';

import { DButton } from '@/components/DButton/DButton';
import { ConfirmActionSheet } from '@/components/overlay/ConfirmActionSheet';
import { BUS_EVENT_LOGOUT, EventBus } from '@/core/eventBus';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

/** Ends the login after a question, and leads home. */
export function LogoutButton() {
  const linkToScreen = useLinkToScreen();
  const [isAsking, setIsAsking] = useState(false);

  const logOut = () => {
    linkToScreen({ screen: 'drawerScreen' });
    setIsAsking(false);
    // The guest comes back on the screen that is in front at the logout.
    setTimeout(() => EventBus.emit(BUS_EVENT_LOGOUT));
  };

  return (
    <>
      <DButton type="cancel" onPress={() => setIsAsking(true)}>
        退出登录
      </DButton>
      <ConfirmActionSheet
        isOpen={isAsking}
        title="您确定要退出登录吗？"
        onClose={() => setIsAsking(false)}
        onOk={logOut}
      />
    </>
  );
}
