import { createElement, Suspense } from 'react';

import { MODAL_BODIES } from '@/navigation/modalBodies';
import { useModalName } from '@/store/slices/modal';

/** Draws the one global modal that is open, above every screen and across logins. */
export function Modals() {
  const name = useModalName();
  const Body = name && MODAL_BODIES[name as keyof typeof MODAL_BODIES];
  if (!Body) return null;
  return <Suspense fallback={null}>{createElement(Body)}</Suspense>;
}
