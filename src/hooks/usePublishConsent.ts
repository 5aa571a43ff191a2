import { useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import { getIsStaging } from '@/store/slices/runtime';

/**
 * In review mode an editor asks for the user agreement before it first publishes.
 * `Pending` is what the editor needs to continue once the player has agreed.
 */
export function usePublishConsent<Pending = void>() {
  const isStaging = useAppSelector(getIsStaging);
  const [hasConsent, setHasConsent] = useState(!isStaging);
  const [request, setRequest] = useState<{ pending: Pending }>();
  const onClose = () => setRequest(undefined);

  return {
    hasConsent,
    askConsent: (pending: Pending) => setRequest({ pending }),
    /** Records the consent, closes the dialog and returns what was waiting. */
    grantConsent: () => {
      setHasConsent(true);
      onClose();
      return request?.pending;
    },
    /** For `NewContentPrivacyModal`, beside the editor's own `onOk`. */
    dialog: { isOpen: !!request, onClose },
  };
}
