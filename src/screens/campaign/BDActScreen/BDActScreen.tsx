import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '@/components/header/HeaderBar';
import { ShareIcon } from '@/components/icons/social';
import { DTabBar } from '@/components/TabView/DTabBar';
import { SwipeTabView } from '@/components/TabView/SwipeTabView';
import { flex1 } from '@/components/theme/atoms';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import { ws } from '@/core/scale';
import { useContest } from '@/data/contest/contest';
import { useGuest } from '@/hooks/useGuest';
import { useRouteParams } from '@/hooks/useRouteParams';

import { BestTab } from './BestTab';
import { ContestShare, type ShareKind } from './ContestShare';
import { IntroTab } from './IntroTab';
import { ListTab } from './ListTab';

const TABS = [
  { key: 'intro', title: '趣味创作', Page: IntroTab },
  { key: 'list', title: '发现作品', Page: ListTab },
  { key: 'best', title: '优秀作品', Page: BestTab },
];

const indexOf = (tab?: number | string) => (tab && TABS[Number(tab)] ? Number(tab) : undefined);

/** The visible tab. Each navigation that names one switches to it, also when it names the same as the last. */
function useTabIndex() {
  const params = useRouteParams<'bdActScreen'>();
  const [index, setIndex] = useState(indexOf(params.tab) ?? 0);
  const [seenParams, setSeenParams] = useState(params);
  if (params !== seenParams) {
    setSeenParams(params);
    setIndex(indexOf(params.tab) ?? index);
  }
  return [index, setIndex] as const;
}

/** The build-entry contest: its introduction, all entries and the best ones. */
export function BDActScreen() {
  const [index, setIndex] = useTabIndex();
  const hasIntro = !!useContest().data;
  const [share, setShare] = useState<ShareKind>();
  const { loginPressIntercept } = useGuest();

  return (
    <View style={flex1}>
      <HeaderBar
        title="词条创作大赛"
        right={
          index === 0 &&
          hasIntro && (
            <Touchable
              accessibilityLabel="分享"
              hitSlop={ws(10)}
              onPress={() => loginPressIntercept(() => setShare('picture'))}
            >
              <ShareIcon size={ws(24)} color={styleConfig.icon.$defaultColor} />
            </Touchable>
          )
        }
      />
      <SwipeTabView
        navigationState={{ index, routes: TABS }}
        onIndexChange={setIndex}
        renderTabBar={({ pager }) => <DTabBar {...pager} height={ws(44)} labelStyle={styles.tab} />}
        renderScene={({ route: { Page } }) => <Page />}
      />
      <ContestShare kind={share} onChange={setShare} />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { fontSize: ws(17) } });
