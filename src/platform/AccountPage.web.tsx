import { useEffect, useRef, useState, type CSSProperties } from 'react';

import { ACCOUNT_PAGE_URL } from '@/core/settings';

import { loginPage } from './localLogin';

const origin = new URL(ACCOUNT_PAGE_URL, location.href).origin;

/** The login above the app and below its toasts, which may explain why it has opened. */
export function AccountPage() {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => loginPage.onChange(setIsOpen), []);
  useEffect(() => {
    const receive = (message: MessageEvent) => {
      if (message.source === frame.current?.contentWindow && message.origin === origin)
        loginPage.receive(message.data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  // The browser's own error page can't be closed from inside, nor be looked into.
  const checkLoaded = () => {
    const isErrorPage = origin === location.origin && !frame.current?.contentDocument;
    if (!navigator.onLine || isErrorPage) loginPage.fail();
  };

  if (!isOpen) return null;
  return (
    <iframe
      ref={frame}
      src={ACCOUNT_PAGE_URL}
      title="账号登录"
      data-testid="account-login"
      style={style}
      onLoad={checkLoaded}
    />
  );
}

const style: CSSProperties = {
  position: 'fixed',
  inset: 0,
  width: '100%',
  height: '100%',
  border: 0,
  zIndex: 200,
  background: '#2f2822',
};
