import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DWebview } from '@/components/DWebview';
import { HeaderBar } from '@/components/HeaderBar';
import { styleConfig } from '@/components/theme/styleConfig';

interface WebViewParams {
  url?: string;
  /** Shown until the page tells its own. */
  title?: string;
}

export function WebViewScreen() {
  // Links from outside bring whatever they like.
  const { url = '', title } = (useRoute().params ?? {}) as WebViewParams;
  const [pageTitle, setPageTitle] = useState('');
  return (
    <View style={styles.screen}>
      <HeaderBar title={pageTitle || String(title || url)} />
      <DWebview url={String(url)} onTitleChange={setPageTitle} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
});
