import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DrawerTrigger } from '@/components/header/DrawerTrigger';
import { PinnedHeaderBar } from '@/components/header/PinnedHeaderBar';
import { ThemeBgHeader } from '@/components/header/ThemeBgHeader';
import { ShareIcon } from '@/components/icons/social';
import { ShareImage } from '@/components/share/ShareImage';
import { useCurrentTabScrollY, useFocusedTab } from '@/components/TabView/tabsContext';
import { styleConfig } from '@/components/theme/styleConfig';
import { Touchable } from '@/components/Touchable';
import type { GameRole } from '@/core/records/account';
import { userActionReport } from '@/core/report';
import { ws } from '@/core/scale';
import { useSession } from '@/data/account/sessionState';
import { useMySimpleRole, useSimpleCollection } from '@/data/records/roleSheet';
import { useSimpleExplore } from '@/data/records/scores';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useScrolledPast } from '@/hooks/useScrolledPast';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme } from '@/store/slices/runtime';

import { HeaderBackground, HeaderCard, Username } from './HeaderCard';
import { ShootView } from './ShootView';
import { SCORE_HEADER_HEIGHT } from './tabNames';

const TITLE_SHOWS_AFTER = 40;

/** The top of the player's own records. */
export function Header() {
  const currentRole = useCurrentRole('score');
  const { isLoadingRoles } = useSession();
  const role = currentRole ?? (isLoadingRoles ? undefined : null);
  const { bgHeader } = useAppSelector(getBgTheme);
  return (
    <>
      {bgHeader ? <ThemeBgHeader bgHeader={bgHeader} /> : <HeaderBackground />}
      <PinnedHeaderBar
        scrollY={useCurrentTabScrollY()}
        collapseDistance={SCORE_HEADER_HEIGHT}
        showAfter={TITLE_SHOWS_AFTER}
        showBack={false}
        left={<DrawerTrigger />}
        title={role !== undefined && <Title name={role?.name} />}
        right={<ShareButton role={currentRole} />}
      />
      <HeaderCard role={role} />
    </>
  );
}

/** While the bar hides its title, the switch in it must not take touches. */
function Title({ name }: { name?: string }) {
  const scrollY = useCurrentTabScrollY();
  const isShown = useScrolledPast(scrollY, TITLE_SHOWS_AFTER);
  return (
    <View aria-hidden={!isShown} style={[styles.title, !isShown && styles.inert]}>
      <Username name={name} size={14} />
    </View>
  );
}

/** Whether a tab has loaded what its poster shows. */
function useIsLoaded(tab = '') {
  const queries: Record<string, { data: unknown } | undefined> = {
    角色: useMySimpleRole({ enabled: false }),
    战绩: useSimpleExplore({ enabled: false }),
    藏品: useSimpleCollection({ enabled: false }),
  };
  return queries[tab]?.data !== undefined;
}

function ShareButton({ role }: { role?: GameRole }) {
  const [isOpen, setOpen] = useState(false);
  const tab = useFocusedTab();
  const isReady = useIsLoaded(tab);
  const share = () => {
    setOpen(true);
    void userActionReport({ op_type: 'share', params: { from: 'score' } });
  };
  return (
    <>
      <Touchable aria-label="分享" hitSlop={ws(8)} disabled={!isReady} onPress={share}>
        <ShareIcon
          size={ws(28)}
          color={isReady ? styleConfig.icon.$defaultColor : styleConfig.text.color.$label}
        />
      </Touchable>
      <ShareImage isOpen={isOpen} onClose={() => setOpen(false)}>
        <ShootView role={role} tab={tab} />
      </ShareImage>
    </>
  );
}

const styles = StyleSheet.create({
  title: { maxWidth: '80%' },
  inert: { pointerEvents: 'none' },
});
