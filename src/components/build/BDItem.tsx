import { memo } from 'react';

import { BaseBDItem, type BaseBDItemProps } from '@/components/build/BaseBDItem';
import { BDItemFooter } from '@/components/build/BDItemFooter';
import { BDItemHeader } from '@/components/build/BDItemHeader';
import { isSamePlace } from '@/components/post/isSamePost';
import type { TimelineItem } from '@/core/records/social';

type BDItemProps = Omit<BaseBDItemProps, 'item' | 'header' | 'footer'> & {
  item: TimelineItem;
};

/** Whether a build's card can skip a re-render. Changes to only its saves and favourites are ignored. */
const isEqual = ({ item: a }: { item: TimelineItem }, { item: b }: { item: TimelineItem }) =>
  isSamePlace(a, b) &&
  a.freshTime === b.freshTime &&
  a.liked === b.liked &&
  a.comment_count === b.comment_count &&
  a.user?.extra === b.user?.extra;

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
}, isEqual);
