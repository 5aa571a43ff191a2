import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { Divider } from '@/components/decor/Divider';
import { DFastImage } from '@/components/DFastImage';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ListFailed } from '@/components/list/ListFailed';
import { Empty } from '@/components/status/Empty';
import { Loading } from '@/components/status/Loading';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { useHots } from '@/data/topics/queries';
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight';

import { HotItem } from './HotItem';

const TITLE = '热搜排行';
/** From here on the bar takes over the title. */
const TITLE_GONE = ws(40);

/** The ranking of the community's topics. */
export function HotTopicScreen() {
  const { topicList, isLoading, isError, refetch } = useHots();
  const statusBarHeight = useStatusBarHeight();
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <View style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > TITLE_GONE)}
      >
        <DFastImage
          source={images['community/hot-topic-bg'].source}
          resizeMode="cover"
          style={styles.picture}
        />
        <View style={[styles.head, { marginTop: statusBarHeight }]}>
          <Text accessibilityRole="header" style={styles.title}>
            {TITLE}
          </Text>
        </View>
        {isLoading && (
          <View style={styles.loading}>
            <Loading />
          </View>
        )}
        {!isLoading &&
          !topicList.length &&
          (isError ? <ListFailed onRetry={refetch} /> : <Empty description="暂无热搜话题" />)}
        {topicList.map(({ name }, index) => (
          <Fragment key={name}>
            {index > 0 && <Divider type="gradientDark" style={styles.divider} />}
            <HotItem name={name} index={index} />
          </Fragment>
        ))}
      </ScrollView>
      <HeaderBar
        title={isScrolled ? TITLE : undefined}
        backgroundImageSource={isScrolled ? undefined : 'transparent'}
        wrapperStyle={styles.bar}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: ws(162) },
  head: { height: ws(164), alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: ws(24), lineHeight: ws(32) },
  loading: { alignItems: 'center', paddingTop: ws(40) },
  divider: { marginHorizontal: styleConfig.$appPaddingX },
});
