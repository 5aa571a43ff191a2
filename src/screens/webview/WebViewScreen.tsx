import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { styleConfig } from '@/components/theme/styleConfig';
import { DWebview } from '@/components/webview/DWebview';
import { useRouteParams } from '@/hooks/useRouteParams';

export function WebViewScreen() {
  // External links can carry any parameters.
  const { url = '', title } = useRouteParams<'webviewScreen'>();
  const [pageTitle, setPageTitle] = useState('');
  return (
    <View style={styles.screen}>
      {/* An address can carry the player's token behind its "?". */}
      <HeaderBar title={pageTitle || String(title || String(url).split('?')[0])} />
      <DWebview url={String(url)} onTitleChange={setPageTitle} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
