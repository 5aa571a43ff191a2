import { BUS_EVENT_LOGOUT, EventBus } from '@/core/eventBus';
import type { RootParamList } from '@/core/routeParams';
import { dropUnfinishedWork } from '@/data/account/session';
import { useLinkToScreen } from '@/hooks/useLinkToScreen';

/** The logout that the player asks for: it leads home and leaves no draft behind. */
export function useLogOut() {
  const linkToScreen = useLinkToScreen();
  return (params?: RootParamList['drawerScreen']) => {
    linkToScreen({ screen: 'drawerScreen', params });
    // The guest session reopens the screen that is focused at logout.
    setTimeout(() => {
      dropUnfinishedWork();
      EventBus.emit(BUS_EVENT_LOGOUT);
    });
  };
}
