import { useEffect, useState } from 'react';
import { BackHandler, Linking, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { safeJSONParse } from '@/core/json';
import { ACCOUNT_PAGE_URL } from '@/core/settings';

import { loginPage } from './localLogin';

/** The page answers whoever opened it. */
const ANSWER_THE_APP = `
  window.opener = { postMessage: (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message)) };
  true;`;

/** The login above the app, in a build without the account SDK, which brings a login of its own. */
export function AccountPage() {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => loginPage.onChange(setIsOpen), []);
  useEffect(() => {
    if (!isOpen) return;
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      loginPage.close();
      return true;
    });
    return () => key.remove();
  }, [isOpen]);

  if (!isOpen) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.page]}>
      <WebView
        source={{ uri: ACCOUNT_PAGE_URL }}
        injectedJavaScriptBeforeContentLoaded={ANSWER_THE_APP}
        // Android may run the first one too early, in the page that is unloading.
        injectedJavaScript={ANSWER_THE_APP}
        onMessage={({ nativeEvent }) => loginPage.receive(safeJSONParse(nativeEvent.data))}
        onShouldStartLoadWithRequest={({ url }) => {
          if (url.startsWith(ACCOUNT_PAGE_URL)) return true;
          // The agreements open outside, so that the login stays.
          Linking.openURL(url).catch(() => {});
          return false;
        }}
        onError={loginPage.fail}
        setSupportMultipleWindows={false}
        style={styles.view}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { zIndex: 200, elevation: 200, backgroundColor: '#2f2822' },
  view: { backgroundColor: 'transparent' },
});
