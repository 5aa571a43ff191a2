import { memo } from 'react';

import { BaseBDItem, type BaseBDItemProps } from '@/components/build/BaseBDItem';
import { BDItemFooter } from '@/components/build/BDItemFooter';
import { BDItemHeader } from '@/components/build/BDItemHeader';
import type { TimelineItem } from '@/core/records/social';

type BDItemProps = Omit<BaseBDItemProps, 'item' | 'header' | 'footer'> & {
  item: TimelineItem;
};

/** A shared build in a list. */
export const BDItem = memo(function BDItem({ item, ...props }: BDItemProps) {
  return (
    <BaseBDItem
      {...props}
      item={item}
      header={() => <BDItemHeader item={item} />}
      footer={() => <BDItemFooter item={item} />}
    />
  );
});
