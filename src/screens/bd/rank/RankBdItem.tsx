import { BaseBDItem } from '@/components/build/BaseBDItem';
import { BuildRow } from '@/components/build/BuildRow';
import type { TimelineItem } from '@/core/records/social';
import { ws } from '@/core/scale';

import { RankHeader } from './RankHeader';

interface RankBdItemProps {
  item: TimelineItem;
  index: number;
  trend?: number;
  /** The text in the middle of the header. */
  headerExtra?: string;
  /** Without it the header has no figure. */
  rankScore?: number | string;
  extraTag?: string[];
}

/** A build under its place in a ranking. */
export function RankBdItem({
  item,
  index,
  trend,
  headerExtra,
  rankScore,
  extraTag,
}: RankBdItemProps) {
  return (
    <BuildRow>
      <BaseBDItem
        item={item}
        showTitle={false}
        showBorder
        extraTag={extraTag}
        header={() => (
          <RankHeader
            index={index}
            trend={trend}
            title={headerExtra}
            score={rankScore}
            placeWidth={ws(100)}
          />
        )}
      />
    </BuildRow>
  );
}
