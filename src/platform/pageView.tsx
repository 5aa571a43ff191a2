import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import { APP_SCHEME, type PageViewProps } from './pageView.types';

/** Schemes that load in the page. Any other address goes to the system, if something there can open it. */
const PAGE_SCHEMES = ['http://*', 'https://*', 'about:*', 'blob:*', `${APP_SCHEME}*`];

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
      originWhitelist={PAGE_SCHEMES}
      onShouldStartLoadWithRequest={({ url }) => {
        if (!url.startsWith(APP_SCHEME)) return true;
        onAppLink(url);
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
