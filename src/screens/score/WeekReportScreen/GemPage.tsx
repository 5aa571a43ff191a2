import dayjs from 'dayjs';
import { useState } from 'react';

import { getReportPictureUrl } from '@/core/settings';
import { useGemDrops, useLegendModules, type GemType } from '@/data/records/reports';
import { useRouteParams } from '@/hooks/useRouteParams';

import { Dimension, dropChartData, oldestFirst } from '../shared/LineChart/series';
import { isSettled, ReportBody } from '../shared/ReportBody';
import { ReportPage } from '../shared/ReportPage/ReportPage';
import { useCurRole } from '../shared/ReportPage/useCurRole';
import { GemContent } from './GemContent';
import { ModuleData } from './LegendPage/ModuleData';

const PAGES = {
  gem: {
    title: '宝石掉落统计',
    heading: '可交易普通宝石',
    picture: 'header-gems',
    note: '仅统计4人组队下的掉落',
  },
  legend: {
    title: '传奇宝石掉落统计',
    heading: '传奇宝石',
    picture: 'header-legend',
    note: undefined,
  },
};

/** The drop chart of normal or legendary gems; these have their sources below it. */
export function GemPage({ gemType }: { gemType: GemType }) {
  const { uid, appuid, type } = useRouteParams<'weekReportScreen'>();
  const currentRole = useCurRole(appuid, type);
  const drops = useGemDrops(gemType, { uid, appuid });
  const modules = useLegendModules({ uid, appuid }, gemType === 'legend');
  const [dimension, setDimension] = useState(Dimension.Day);
  const [curIndex, setCurIndex] = useState(-1);

  const { title, heading, picture, note } = PAGES[gemType];
  const isReady = isSettled(drops);
  const lastStart = oldestFirst(drops.data?.days).at(-1)?.start;
  const lastDay = (lastStart ? dayjs.unix(lastStart) : dayjs()).format('YYYY/MM/DD');
  const lineData = dropChartData(drops.data, dimension);
  const chart = { title: heading, dimension, lineData, curIndex };

  return (
    <ReportPage
      header={{
        title,
        subTitle: isReady ? `更新于${lastDay}` : '',
        bg: getReportPictureUrl(picture),
      }}
      currentRole={currentRole}
      canShare={isReady}
      poster={<GemContent {...chart} />}
    >
      {isReady && (
        <GemContent {...chart} setDimension={setDimension} setCurIndex={setCurIndex} note={note} />
      )}
      <ReportBody queries={[drops, modules]}>
        <ModuleData modules={modules.data?.items} />
      </ReportBody>
    </ReportPage>
  );
}
