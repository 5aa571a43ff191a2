import type { ComponentType, ReactNode } from 'react';

import type { IconProps } from '@/components/icons/Icon';

/** One row of the drawer's menu. */
export interface DrawerItem {
  label: string;
  Icon: ComponentType<IconProps>;
  iconSize?: number;
  onPress: () => void;
  /** Shown only to a player who is logged in. */
  needLogin?: boolean;
  /** Rendered at the right end, before the arrow. */
  right?: ReactNode;
}
