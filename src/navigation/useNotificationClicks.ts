import { useEffect, useEffectEvent } from 'react';

import { safeJSONParse } from '@/core/json';
import { useLinkParse } from '@/hooks/useLinkParse';
import { accountBridge } from '@/platform/accountBridge';
import { EVENT_NAME_NOTIFICATION_CLICK } from '@/platform/accountBridge.types';

interface NotificationContent {
  path?: string;
  /** Some senders wrap the content once more, as JSON text. */
  custom_content?: string;
}

/** Opens the link of a notification that the player has tapped. */
export function useNotificationClicks(): void {
  const linkParse = useLinkParse();
  const open = useEffectEvent((customContent?: string) => {
    const outer = safeJSONParse<NotificationContent | null>(customContent);
    const content = outer?.custom_content
      ? safeJSONParse<NotificationContent | null>(outer.custom_content)
      : outer;
    void linkParse(String(content?.path ?? ''));
  });

  useEffect(
    () => accountBridge.on(EVENT_NAME_NOTIFICATION_CLICK, (event) => open(event?.customContent)),
    [],
  );
}
