import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DrawerTrigger } from '@/components/header/DrawerTrigger';
import { HeaderBar } from '@/components/header/HeaderBar';
import { Mailbox } from '@/components/header/Mailbox';
import { ThemeBgHeader } from '@/components/header/ThemeBgHeader';
import { RefreshControl } from '@/components/list/RefreshControl';
import { UserAvatarsWrapper } from '@/components/role/UserAvatarsWrapper';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { styleConfig } from '@/components/theme/styleConfig';
import { BUS_TOOL_HOME_REFRESH, EventBus } from '@/core/eventBus';
import { ws } from '@/core/scale';
import { useToolShowRed } from '@/data/welfare/useToolShowRed';
import { useGuest } from '@/hooks/useGuest';
import { useAppSelector } from '@/store/hooks';
import { getBgTheme, getJuniorProtectEnabled } from '@/store/slices/runtime';

import { ActList } from './ActList';
import { ChangeRole } from './ChangeRole';
import { CheckIn } from './CheckIn';
import { RewardNotes } from './RewardNotes/RewardNotes';
import { WeekShare } from './WeekShare';

export function ToolScreen() {
  const { actList, loading, hasFailed, refresh, checkRed } = useToolShowRed();
  const { isGuest } = useGuest();
  const { bgColor, bgHeader } = useAppSelector(getBgTheme);
  const isJunior = useAppSelector(getJuniorProtectEnabled);

  const status = { isLoading: loading && (!actList || hasFailed), hasFailed, onRetry: refresh };
  const refreshAll = () => {
    void refresh();
    EventBus.emit(BUS_TOOL_HOME_REFRESH);
  };
  // A card with broken data costs only itself, until the next pull.
  const guarded = (card: ReactNode) => (
    <ErrorBoundary fallback={<View />} resetKey={actList}>
      {card}
    </ErrorBoundary>
  );
  const header = !isJunior && (
    <HeaderBar
      title="福利"
      showBack={false}
      left={<DrawerTrigger />}
      right={<Mailbox />}
      backgroundImageSource={bgHeader ? 'transparent' : undefined}
    />
  );

  return (
    <UserAvatarsWrapper HeaderBar={header}>
      <View style={[styles.screen, !!bgColor && { backgroundColor: bgColor }]}>
        {!!bgHeader && <ThemeBgHeader bgHeader={bgHeader} />}
        {header}
        <ScrollView
          contentContainerStyle={styles.content}
          refreshControl={<RefreshControl refreshing={loading} onRefresh={refreshAll} />}
        >
          <ChangeRole />
          {guarded(<CheckIn />)}
          {guarded(<WeekShare />)}
          {!isGuest && guarded(<RewardNotes />)}
          {guarded(<ActList actList={actList ?? []} status={status} checkRed={checkRed} />)}
        </ScrollView>
      </View>
    </UserAvatarsWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: styleConfig.background.$defaultColor },
  content: { paddingBottom: ws(18) },
});
