import { CAREER_ALL, CareerIdToColumn } from '@/core/enums/career';
import type { TimelineItem } from '@/core/records/social';

const CONTEST_COLUMN = CareerIdToColumn(CAREER_ALL, 'COMMUNITY');

/** Whether a post is an entry of the build contest. */
export const isBdActTimeline = (item?: Pick<TimelineItem, 'columns'> | null) =>
  !!item?.columns?.includes(CONTEST_COLUMN);
