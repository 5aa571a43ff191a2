import { HeaderBar } from '@/components/header/HeaderBar';
import { PinnedHeaderBar } from '@/components/header/PinnedHeaderBar';
import { NotLogin } from '@/components/status/NotLogin';
import { useCurrentTabScrollY } from '@/components/TabView/tabsContext';
import { useLatestRole } from '@/data/records/latestRole';
import { useGuest } from '@/hooks/useGuest';
import { useRouteParams } from '@/hooks/useRouteParams';

import { HeaderBackground, HeaderCard } from './ScoreScreen/HeaderCard';
import { ScoreTabs } from './ScoreScreen/ScoreTabs';
import { SCORE_HEADER_HEIGHT } from './ScoreScreen/tabNames';

/** The records of a role of another player. */
export function OtherUserScoreScreen() {
  const { uid, appuid, gender, career } = useRouteParams<'otherUserScoreScreen'>();
  const { isGuest } = useGuest();
  if (isGuest) {
    return (
      <>
        <HeaderBar />
        <NotLogin />
      </>
    );
  }
  return (
    <ScoreTabs
      role={{ type: 'other', roleId: uid, appuid, gender, career }}
      header={<Header appuid={appuid} />}
    />
  );
}

function Header({ appuid }: { appuid?: number }) {
  const { data: latestRole, isLoadingError, refetch } = useLatestRole(appuid);
  return (
    <>
      <HeaderBackground />
      <PinnedHeaderBar scrollY={useCurrentTabScrollY()} collapseDistance={SCORE_HEADER_HEIGHT} />
      <HeaderCard
        role={latestRole}
        shareView
        onRetry={isLoadingError ? () => void refetch() : undefined}
      />
    </>
  );
}
