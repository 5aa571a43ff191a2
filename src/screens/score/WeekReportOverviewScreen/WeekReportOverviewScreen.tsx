import type { WeeklyNumericReport } from '@/core/records/reports';
import { getReportPictureUrl } from '@/core/settings';
import { useWeeklyReport } from '@/data/records/reports';
import { useCurrentRole } from '@/hooks/useCurrentRole';

import { formatDay } from '../shared/LineChart/series';
import { isSettled, ReportBody } from '../shared/ReportBody';
import { ReportPage } from '../shared/ReportPage/ReportPage';
import { Explore } from './Explore';
import { Goods } from './Goods';
import { NumContent } from './NumContent';
import { Summary } from './Summary';

function dateRange(report?: WeeklyNumericReport | null) {
  const days = report?.offenseRating?.days;
  if (!days?.[0]?.start) return '';
  return `${formatDay(days[0].start, 'YYYY MM/DD')}-${formatDay(days.at(-1)?.start, 'MM/DD')}`;
}

/** The last week of the player's current role. */
export function WeekReportOverviewScreen() {
  const currentRole = useCurrentRole('score');
  const { growth, income, play, summary } = useWeeklyReport(currentRole?.uid);
  const queries = [growth, income, play, summary];
  const subTitle = dateRange(growth.data);

  const sections = (shareView: boolean) => (
    <>
      {isSettled(growth) && <NumContent data={growth.data} shareView={shareView} />}
      <Goods items={income.data?.items} />
      {isSettled(play) && <Explore data={play.data} />}
      <Summary {...summary.data} />
    </>
  );

  return (
    <ReportPage
      header={{ title: '数据周报', subTitle, bg: getReportPictureUrl('header-gems') }}
      currentRole={currentRole}
      canShare={!!currentRole?.uid && queries.every(isSettled)}
      poster={sections(true)}
      posterSubTitle={subTitle && `更新于${subTitle}`}
    >
      <ReportBody queries={queries}>{sections(false)}</ReportBody>
    </ReportPage>
  );
}
