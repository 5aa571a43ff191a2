import { Suspense, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { Divider } from '@/components/decor/Divider';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ArrowRight2Icon } from '@/components/icons/arrows';
import { Status } from '@/components/status/Status';
import { Text } from '@/components/Text';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';

import { GALLERY_PAGES } from './pages';

interface GalleryProps {
  /** Name of the page that shows first; the list of all pages without it. */
  first?: string;
}

/** The components of the kit, each in its states. */
export function Gallery({ first = '' }: GalleryProps) {
  const [name, setName] = useState(first);
  const Page = GALLERY_PAGES[name];
  return (
    <View style={styles.screen}>
      <HeaderBar title={Page ? name : '组件'} backHandler={Page ? () => setName('') : undefined} />
      {Page ? (
        <Suspense fallback={<Status type="loading" description="加载中..." />}>
          <Page />
        </Suspense>
      ) : (
        <FlatList
          style={flex1}
          data={Object.keys(GALLERY_PAGES)}
          keyExtractor={(item) => item}
          ItemSeparatorComponent={() => <Divider type="gradientDark" />}
          renderItem={({ item }) => (
            <Pressable accessibilityRole="link" style={styles.row} onPress={() => setName(item)}>
              <Text>{item}</Text>
              <ArrowRight2Icon size={ws(16)} />
            </Pressable>
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  row: {
    height: ws(50),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: styleConfig.$appPaddingX,
  },
});
