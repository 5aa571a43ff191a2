import { useImperativeHandle, useRef } from 'react';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';

import { log } from '@/core/log';

import { APP_SCHEME, type PageViewProps } from './pageView.types';

/** What loads in the page. Any other address goes to the system, if something there can open it. */
const LOADS_IN_PAGE = /^(https?|about|blob|data):/i;

/** The phone's web view. */
export function PageView({
  ref,
  address,
  userAgent,
  script,
  onProgress,
  onMessage,
  onAppLink,
  onFail,
}: PageViewProps) {
  const view = useRef<WebView>(null);
  const shown = useRef({ address, canGoBack: false });

  useImperativeHandle(ref, () => ({
    getAddress: () => shown.current.address,
    canGoBack: () => shown.current.canGoBack,
    goBack: () => view.current?.goBack(),
    runScript: (text) => view.current?.injectJavaScript(text),
  }));

  return (
    <WebView
      ref={view}
      source={{ uri: address }}
      userAgent={userAgent}
      injectedJavaScriptBeforeContentLoaded={script}
      // Android may run the first one too early, in the page that leaves.
      injectedJavaScript={script}
      // The view's own test would ask the system first, which hides most other apps from this one.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (LOADS_IN_PAGE.test(url)) return true;
        if (url.startsWith(APP_SCHEME)) onAppLink(url);
        else Linking.openURL(url).catch((error: unknown) => log.info('page link', error));
        return false;
      }}
      onNavigationStateChange={({ url, canGoBack }) => {
        shown.current = { address: url, canGoBack };
      }}
      onLoadProgress={({ nativeEvent }) =>
        onProgress({ title: nativeEvent.title, percent: nativeEvent.progress * 100 })
      }
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url)}
      onError={onFail}
      onRenderProcessGone={onFail}
      onContentProcessDidTerminate={onFail}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      allowsBackForwardNavigationGestures
      allowFileAccess={false}
      automaticallyAdjustContentInsets
      contentInsetAdjustmentBehavior="automatic"
      bounces={false}
      overScrollMode="never"
      pullToRefreshEnabled={false}
      setSupportMultipleWindows={false}
      mixedContentMode="never"
      textZoom={100}
    />
  );
}
