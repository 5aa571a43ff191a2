import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import { APP_SCHEME, type PageViewProps } from './pageView.types';

/** What loads in the page. No other address reaches the system: any frame could launch an app without a tap. */
const LOADS_IN_PAGE = /^(https?|about|blob|data):/i;

/** Android calls a page without a title by its address, and has neither where the first load led out of the page. */
const titleOf = ({ title, url }: { title: string | null; url: string | null }) =>
  url && title?.replace(/^https?:\/\//, '').startsWith(url.split('/')[2]) ? '' : (title ?? '');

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
      // Android may run the first one too early, in the page that is unloading.
      injectedJavaScript={script}
      // The view hands whatever this list leaves out to the system.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (LOADS_IN_PAGE.test(url)) return true;
        if (url.startsWith(APP_SCHEME)) onAppLink(url);
        return false;
      }}
      onNavigationStateChange={({ url, canGoBack }) => {
        shown.current = { address: url, canGoBack };
      }}
      onLoadProgress={({ nativeEvent }) =>
        onProgress({ title: titleOf(nativeEvent), percent: nativeEvent.progress * 100 })
      }
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url)}
      onError={onFail}
      onRenderProcessGone={onFail}
      onContentProcessDidTerminate={onFail}
      // Android has no such setting; there the package is patched.
      mediaCapturePermissionGrantType="deny"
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
