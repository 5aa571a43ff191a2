import { createElement } from 'react';

import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { MODAL_BODIES } from '@/navigation/modalBodies';
import { ModalFailed } from '@/navigation/ModalFailed';
import { useModalName } from '@/store/slices/modal';

/** Renders the one global modal that is open, above every screen and across logins. */
export function Modals() {
  const name = useModalName();
  const Body = name && MODAL_BODIES[name as keyof typeof MODAL_BODIES];
  if (!Body) return null;
  return (
    <ErrorBoundary key={name} fallback={<ModalFailed />}>
      {createElement(Body)}
    </ErrorBoundary>
  );
}
