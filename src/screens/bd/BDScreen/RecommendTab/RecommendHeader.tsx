import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/Carousel/Carousel';
import { Divider } from '@/components/decor/Divider';
import { ArrowRight2Icon } from '@/components/icons/arrows';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { Text } from '@/components/Text';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { CATEGORY } from '@/core/enums/content';
import { BUS_BD_REFRESH } from '@/core/eventBus';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useBusEvent } from '@/core/useBusEvent';
import { useBDSerRank } from '@/data/builds/queries';
import { useBanners } from '@/data/config/useBanners';
import { useRootNavigation } from '@/hooks/useRootNavigation';

import { RecommendBDUserItem } from './RecommendBDUserItem';
import { SocialListTitle } from './SocialListTitle';

const MAKERS_SHOWN = 4;

/** What scrolls away above the recommended builds: banners and the best makers. */
export function RecommendHeader() {
  const navigation = useRootNavigation();
  const { banners, refetch: refetchBanners } = useBanners(CATEGORY.BD);
  const { data: makers = [], refetch: refetchMakers } = useBDSerRank();
  useBusEvent(BUS_BD_REFRESH, () => {
    void refetchBanners();
    void refetchMakers();
  });

  const showAllMakers = () => {
    navigation.navigate('bdSerListScreen');
    void userActionReport({ op_type: 'bdDashenMore' });
  };
  return (
    <>
      <Carousel data={banners} height={ws(120)} />
      <SocialListTitle
        title="大神BD开发师"
        style={styles.title}
        right={
          <Touchable
            aria-label="更多开发师"
            hitSlop={12}
            onPress={showAllMakers}
            style={styles.more}
          >
            <Text.LabelDark size={13}>更多</Text.LabelDark>
            <ArrowRight2Icon size={ws(20)} color="#766C64" />
          </Touchable>
        }
      />
      <View style={styles.makers}>
        {makers.slice(0, MAKERS_SHOWN).map((user, index) => (
          <ErrorBoundary key={user.aid} fallback={<></>} resetKey={user}>
            <RecommendBDUserItem user={user} index={index} />
          </ErrorBoundary>
        ))}
      </View>
      <Divider type="solid" height={ws(6)} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { backgroundColor: styleConfig.background.$defaultColor },
  more: { flexDirection: 'row', alignItems: 'center', marginRight: -ws(5) },
  makers: { flexDirection: 'row', justifyContent: 'space-around', paddingHorizontal: ws(4) },
});
