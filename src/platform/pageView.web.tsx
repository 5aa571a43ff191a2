import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import { APP_SCHEME, type PageViewProps } from './pageView.types';

/** The framed page is unrestricted, except that it can't navigate the top window. */
const ALLOWED =
  'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads';
const style = { flex: 1, width: '100%', border: 0 };

/** The frame's window, accessible only for same-origin pages. */
function reach(frame: HTMLIFrameElement | null) {
  try {
    const page = frame?.contentWindow as (Window & { eval: (script: string) => void }) | null;
    return page && page.location.href !== 'about:blank' ? page : undefined;
  } catch {
    return undefined;
  }
}

/** Distinguishes a redirect from a failure. */
const isAnswering = (address: string) =>
  fetch(address, { method: 'HEAD', redirect: 'manual' }).then(Boolean, () => false);

/** The browser's stand-in for a web view: an iframe. */
export function PageView({
  ref,
  address,
  script,
  onProgress,
  onMessage,
  onAppLink,
  onFail,
}: PageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isFirstPage = useRef(true);

  useImperativeHandle(ref, () => ({
    getAddress: () => reach(frame.current)?.location.href ?? '',
    // The browser's own history holds the frame's steps too.
    canGoBack: () => false,
    goBack: () => reach(frame.current)?.history.back(),
    runScript: (text) => reach(frame.current)?.eval(text),
  }));

  const receive = useEffectEvent(({ source, data, origin }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') {
      onMessage(data, origin);
    }
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const followLink = (event: MouseEvent) => {
    const link = (event.target as Element).closest('a')?.getAttribute('href');
    if (!link?.startsWith(APP_SCHEME)) return;
    event.preventDefault();
    onAppLink(link);
  };

  const showLoaded = async () => {
    const page = reach(frame.current);
    // The browser reports no load failure; its error page is inaccessible, like a cross-origin page.
    if (!page && !navigator.onLine) return onFail();
    const hasLeftOwnSite =
      !page && isFirstPage.current && address.startsWith(`${location.origin}/`);
    if (hasLeftOwnSite && !(await isAnswering(address))) return onFail();
    isFirstPage.current = false;
    page?.document.addEventListener('click', followLink);
    if (script) page?.eval(script);
    onProgress({ title: page?.document.title, percent: 100 });
  };

  return (
    <iframe
      ref={frame}
      src={address}
      title="网页"
      sandbox={ALLOWED}
      allow="fullscreen; clipboard-write"
      style={style}
      onLoad={() => void showLoaded()}
    />
  );
}
